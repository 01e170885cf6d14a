/** The pop-up that ends a level: on to the next one, once more, or home. */
import type { Clip } from '../kit/clip.ts';
import type { PointerInput } from '../kit/display.ts';
import { createClip } from '../kit/library.ts';
import { after, ease, tween } from '../kit/tween.ts';
import { loadAd, showAd } from '../shell/ads.ts';
import { showMouse } from '../shell/page.ts';
import { exits } from './buttons.ts';
import { createWelcome, gameOver, startGame } from './flow.ts';
import { bgSound, stopAllSounds, stopOtherMusic, titleMusic } from './music.ts';
import { pressable } from './stages.ts';
import { game, resetScore } from './state.ts';

interface LevelUp extends Clip {
  /** Darkens the level. */
  alphaPatch: Clip;
  /** The panel. */
  mc: Clip & Record<'BtnNext' | 'BtnReplay' | 'BtnHome' | 'lockMC', Clip>;
}

let levelUp: LevelUp | null = null;

export function ShowLevelUp(): void {
  const level = game.currentStep!;
  game.levelupDone = true;
  game.showHand = false;
  level.bighand.visible = false;
  showMouse();
  stopAllSounds();
  // The level plays on beneath, but the pop-up alone takes presses, from the first moment on.
  level.mouseEnabled = false;

  levelUp = createClip<LevelUp>('Levelup');
  game.root.addChild(levelUp);
  tween(levelUp.mc, [{ to: { y: 0 }, time: 1000, ease: ease.backOut }]);
  tween(levelUp.alphaPatch, [{ to: { alpha: 0.5 }, time: 500, ease: ease.backOut }]);

  const { mc } = levelUp;
  pressable(mc, 'BtnNext', 'BtnReplay', 'BtnHome');
  // It lies over a corner of Next: a tap on it is meant for the button.
  mc.lockMC.mouseEnabled = false;
  const leave = exits();
  const actions: Record<string, () => void> = {
    BtnNext() {
      if (mc.lockMC.currentLabel === 'lock') return showAd('reward');
      if (!leave(mc.BtnNext, gameOver)) return;
      stopAllSounds();
      after(game.root, 5000, () => loadAd('interstitial'));
    },
    BtnReplay() {
      if (!leave(mc.BtnReplay, replay)) return;
      stopAllSounds();
      stopOtherMusic();
      bgSound();
    },
    BtnHome() {
      leave(mc.BtnHome, () => {
        titleMusic();
        createWelcome();
      });
    },
  };
  levelUp.on('press', ({ name }: PointerInput) => actions[name]?.());
}

/** The same level with all counts at zero. */
function replay(): void {
  resetScore();
  startGame();
}

export function removeLevelup(): void {
  if (!levelUp) return;
  levelUp.off('press');
  game.root.removeChild(levelUp);
  levelUp = null;
}

/** The shell calls this when it has asked for a rewarded ad, whatever becomes of the ad. */
export function levelupLockUnlock(): void {
  levelUp?.mc.lockMC.gotoAndStop('unlock');
}
