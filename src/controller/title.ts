/** The title screen, with its settings button from which three smaller ones fold out. */
import type { Clip } from '../kit/clip.ts';
import { type Ease, ease, type Tween, tween } from '../kit/tween.ts';
import { flags } from '../shell/flags.ts';
import { playSound } from '../shell/sounds.ts';
import { exits, squeeze } from './buttons.ts';
import { createCreditScreen, createInstruction, createLevelInstruction } from './flow.ts';
import { toggleSound } from './music.ts';
import { newScreen, openScreen } from './screens.ts';
import { game } from './state.ts';

export function openTitle(): void {
  const title = newScreen<'BtnPlay' | 'BtnSetting' | 'BtnInstruction' | 'BtnCredit' | 'BtnSound'>('Welcome');
  const { BtnPlay, BtnSetting, BtnInstruction, BtnCredit, BtnSound } = title;
  const leave = exits();
  const fold = foldOut({ BtnCredit, BtnInstruction, BtnSound }, BtnSetting);
  // Shrinks to 0.9 and back in 1.4 seconds, over and over, so it has to be stopped when the screen
  // is left.
  const pulse = tween(
    BtnPlay,
    [
      { to: { scaleX: 0.9, scaleY: 0.9 }, time: 700, ease: ease.quadInOut },
      { to: { scaleX: 1, scaleY: 1 }, time: 700, ease: ease.quadInOut },
    ],
    undefined,
    { repeat: true },
  );

  openScreen(title, {
    BtnPlay: () => leave(BtnPlay, createLevelInstruction),
    BtnInstruction: () => leave(BtnInstruction, createInstruction),
    BtnCredit: () => leave(BtnCredit, createCreditScreen),
    // The icon is drawn from the flag, so it is refreshed after the switch, not before.
    BtnSound: () => squeeze(BtnSound, () => {
      toggleSound();
      showSoundIcon(BtnSound);
    }),
    BtnSetting() {
      playSound('ClickSound');
      squeeze(BtnSetting);
      fold.toggle();
    },
  }, {
    // The check matters: `toggle` flips either way, so without it a tap elsewhere would open a
    // closed fold-out.
    elsewhere: () => game.setting_open && fold.toggle(),
    left() {
      pulse.stop();
      fold.stop();
    },
  });
  showSoundIcon(BtnSound);
}

/**
 * Shows one of the two icons and hides the other, according to `flags.isSound`.
 */
function showSoundIcon(button: Clip): void {
  const { s1, s2 } = button as Clip & Record<'s1' | 's2', Clip>;
  s1.visible = flags.isSound;
  s2.visible = !flags.isSound;
}

/**
 * The `y` of each button when unfolded. The keys also decide which buttons take part in the fold.
 */
const OPEN_AT = { BtnCredit: 331, BtnInstruction: 258, BtnSound: 193.55 };
type Folded = keyof typeof OPEN_AT;

/** Each movement takes the place of the one before, so that quick taps can't leave the buttons half-way or hidden. */
function foldOut(buttons: Record<Folded, Clip>, home: Clip): { toggle(): void; stop(): void } {
  const names = Object.keys(OPEN_AT) as Folded[];
  let moving: Tween[] = [];

  const stop = (): void => moving.forEach((one) => one.stop());
  const move = (y: (name: Folded) => number, curve: Ease, then?: () => void): void => {
    stop();
    // All three start together and take 300 ms. Only BtnSound carries `then`, so it runs once per
    // movement, not three times.
    moving = names.map((name) =>
      tween(buttons[name], [{ to: { y: y(name) }, time: 300, ease: curve }], name === 'BtnSound' ? then : undefined)
    );
  };
  const show = (shown: boolean): void => names.forEach((name) => (buttons[name].visible = shown));

  return {
    stop,
    // The flag flips at the tap, not when the movement ends, so a second tap after 100 ms already
    // turns the buttons round.
    toggle() {
      game.setting_open = !game.setting_open;
      if (game.setting_open) {
        show(true);
        move((name) => OPEN_AT[name], ease.sineOut);
      } else {
        // Folding gathers all three at the settings button's height; they stay visible until they
        // arrive and are hidden only then.
        move(() => home.y, ease.backIn, () => show(false));
      }
    },
  };
}
