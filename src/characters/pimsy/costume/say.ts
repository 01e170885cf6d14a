/** Pimsy's two speeches at the end of the play. */
import { game, sounds } from '../../../controller/state.ts';
import { showOHint } from '../../../levels/level4/cast.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { playSound, stopSound } from '../../../shell/sounds.ts';
import { act, type Sway } from '../../figure.ts';
import { AT_EASE, COSTUME, type CostumePart, stance } from './bodies.ts';

export const SPEAKING = { handLeft: { frame: 13 }, handRight: { frame: 13 } } as const;
export const [CLOSED, OPEN] = [1, 8];

/** Her line, which comes up at one side while she leans over to the audience. */
const bubble = (line: number, side: 'left' | 'right', from: number, to: number): Drawn => ({
  of: 'h4copy4',
  frame: line,
  ...(side === 'left' ? { x: -110, mirror: true } : { x: 130 }),
  y: -330,
  scale: 1.35,
  alpha: 0,
  on: [from, to],
  glide: { [from]: 'rest', [from + 10]: { alpha: 1 } },
});

const talk = (): void => void (sounds.talkSND = playSound('TalkSound', true));

/** The hands go with the words. */
export const pose = (head: number, fan: number, left: number, right: number): Sway<CostumePart> => ({
  ...stance({ head, lean: head * .4, left: [6, left], right: [6, right] }),
  fan: { turn: fan - 2.2 },
});
const LEANING = pose(3.9, 2.2, 52, 64);
const FURTHER = pose(6.2, 5.5, 40, 84);
const BACK = pose(3.9, 1.3, 58, 58);
const OVER = pose(-4.7, -.3, 86, 42);

const inLevel4 = (act: () => void) => (): void => {
  if (game.currentLevel === 4) act();
};
const THANKED = 79;
const UPRIGHT = 88;

define({
  bodyBabysaystothanks: {
    ...act(COSTUME, {
      frames: THANKED + 1,
      layers: [bubble(24, 'left', 8, THANKED), ...AT_EASE.layers],
      rest: SPEAKING,
      poses: { 9: LEANING, 18: LEANING, 25: FURTHER, 34: FURTHER, 41: BACK, 50: BACK, 58: OVER, 66: OVER, 74: LEANING, [THANKED]: LEANING },
      looks: {
        mouth: { 18: OPEN, 25: CLOSED, 34: OPEN, 41: CLOSED, 50: OPEN, 58: CLOSED, 66: OPEN, 74: CLOSED },
        eyes: {
          25: { of: 'Eyefrontblinkcopy5' },
          34: { of: 'Eyefrontblinkcopy5', frame: 0 },
          41: { of: 'Eyefrontblinkcopy2', frame: 0 },
          50: { of: 'Eyefrontblinkcopy2' },
          58: { of: 'Eyefrontblinkcopy6' },
          74: { of: 'Eyefrontblinkcopy2' },
        },
        lids: { 58: { of: 'eyelcopy', frame: 0 }, 74: { of: 'eyel' } },
      },
    }),
    labels: { continuetalk: 19 },
    scripts: {
      18: talk,
      ...counted({
        count: 'talkCount',
        times: 2,
        from: 19,
        to: THANKED,
        then() {
          stopSound(sounds.talkSND);
          showOHint('h_cageliam');
          game.currentBaby!.gotoAndStop('normal');
        },
      }),
    },
  },
  bodyBabysayssaveanimal: {
    ...act(COSTUME, {
      frames: UPRIGHT + 1,
      layers: [bubble(25, 'right', 5, 80), ...AT_EASE.layers],
      rest: SPEAKING,
      poses: { 9: LEANING, 81: LEANING, [UPRIGHT]: 'rest' },
      looks: { mouth: { 16: OPEN, 24: CLOSED, 31: OPEN, 40: CLOSED, 47: OPEN, 56: CLOSED, 63: OPEN, 69: CLOSED, 76: OPEN, 88: CLOSED } },
    }),
    labels: { continuetalk: 63 },
    scripts: {
      15: inLevel4(talk),
      ...counted({ count: 'talkCount', times: 2, from: 63, to: 80 }),
      63: inLevel4(() => game.talkCount++),
      81: () => stopSound(sounds.talkSND),
      [UPRIGHT](me) {
        me.stop();
        if (game.currentLevel !== 4) return;
        sounds.audienceSND = playSound('AudienceSound');
        sounds.laughSND = playSound('LaughSound');
        game.currentBaby!.gotoAndStop('happy');
      },
    },
  },
});
