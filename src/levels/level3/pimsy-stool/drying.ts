/** The dryer blows at her hair, on the picture's right and then on its left, until it is dry and stands out all round. */
import { act } from '../../../characters/figure.ts';
import { stance } from '../../../characters/pimsy/costume/bodies.ts';
import { together } from '../../../characters/reach.ts';
import { FACE } from '../../../characters/pimsy/costume/head.ts';
import { flip, moveTo } from '../../../controller/hints.ts';
import { child } from '../../../controller/stages.ts';
import { hush } from '../../../controller/state.ts';
import type { Key, Span } from '../../../kit/definition.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { ask, step3 } from '../cast.ts';
import { look, RIG } from '../rig.ts';
import { dangling } from './dangling.ts';
import { CAP, FRINGE, type Piece, strands, STRAYS } from './hair.ts';
import { bodyOf, UNCOMBED } from './states.ts';

/** The frame on which the dryer changes sides. */
const CHANGE = 79;
const LAST = 159;
/** When the wind is in each part of her hair, and when the wet head gives way to the dry one. */
const BLOWN = { right: [1, CHANGE + 12], left: [CHANGE - 8, LAST], crown: [CHANGE - 5, LAST] } as const satisfies Record<string, Span>;
const DRIES = [CHANGE - 5, CHANGE + 2] as const;

function afterDryer(): void {
  const { drag_dryer, hint, pimsy4 } = step3();
  hush('dryerSND');
  drag_dryer.gotoAndStop(0);
  moveTo(hint, 256, 200);
  flip(hint);
  for (const [state] of UNCOMBED) child(child(pimsy4, bodyOf(state)), 'head').gotoAndStop('dry');
  ask('h_comb');
}

/** A flap every few frames, by so many degrees at most; `rising` is how many frames the hair takes to get up. */
const FLUTTER = { frames: 3, degrees: 9, phase: 2.1, rising: 24 } as const;

/** Lifted by the wind while it lasts, the hair flaps to and fro, each piece in its own time, and stays standing out. */
const blown = (pieces: readonly Piece[], [from, to]: Span): Drawn[] =>
  pieces.map(({ ruffled, ...piece }, index) => {
    const hasDrawings = piece.frame !== undefined;
    const glide: Record<number, Key> = { [from]: {}, [to]: { turn: ruffled, ...(hasDrawings && { frame: 0 }) } };
    for (let frame = from + FLUTTER.frames; frame <= to - FLUTTER.frames; frame += FLUTTER.frames) {
      const risen = Math.min(1, (frame - from) / FLUTTER.rising);
      const flap = Math.sin((frame / FLUTTER.frames + index) * FLUTTER.phase) * FLUTTER.degrees;
      glide[frame] = { turn: piece.turn + (ruffled - piece.turn + flap) * risen, alpha: 1, ...(hasDrawings && { free: true }) };
    }
    return { ...piece, alpha: 0, on: [from, LAST], glide };
  });

/** The water is blown off the far side of her head: where each drop leaves it. */
const DROPS = [[-84, -78], [-118, 10], [-40, -104], [-112, -36], [-122, 56], [-70, -96], [-120, -12]] as const;
const DROP = { of: draw({ d: 'M14 0Q2 -8 -4 -7A7 7 0 0 0 -4 7Q2 8 14 0Z', fill: '#5DB8F7' }), frames: 8, apart: 2 } as const;

function blownOff([x, y]: readonly [number, number], index: number): Drawn {
  const [from, to] = [1 + index * DROP.apart, 1 + index * DROP.apart + DROP.frames];
  const glide = { [from]: {}, [to - 3]: { x: x - 66, y: y - 14, turn: 0 }, [to]: { x: x - 96, y: y - 6, turn: -30, scale: .4 } };
  return { of: DROP.of, x, y, scale: 1.25, turn: 24, on: [from, to], glide };
}

/** She gives way to the wind from the picture's right (-1) or left (1), more or less, with her arms out for the fun of it. */
const leaning = (side: -1 | 1, strength: number) =>
  stance({
    head: side * 7 * strength,
    lean: side * 2 * strength,
    left: [8 * strength, 34 * strength],
    right: [8 * strength, 34 * strength],
  });
const GUSTS = {
  ...Object.fromEntries([1, .55, 1, .6].flatMap((strength, gust) => [
    [10 + gust * 19, leaning(-1, strength)],
    [CHANGE + 11 + gust * 19, leaning(1, strength)],
  ])),
  [LAST]: leaning(1, 0),
};

/** Her eyes shut with pleasure, for other bodies too. */
export const BEAMING = { of: 'Eyefrontblinkcopy', frame: 7 } as const;
const EYES_SHUT: Span = [7, 28];
const EYES_OPEN: readonly Span[] = [[0, 6], [29, 47]];

define({
  /** Wet until it is played, or sent to "dry". */
  uncombedHead: {
    frames: LAST + 1,
    labels: { drying: 1, dry: LAST },
    scripts: { 0: (me) => me.stop(), [LAST]: (me) => me.stop() },
    parts: [
      { of: 'Babyface1pony', on: [0, DRIES[1]], glide: { [DRIES[0]]: {}, [DRIES[1]]: { alpha: 0 } } },
      ...blown(STRAYS.fringe, BLOWN.crown),
      { ...FRINGE, on: [DRIES[0], LAST] },
      ...blown(strands('left'), BLOWN.left),
      ...blown(strands('right'), BLOWN.right),
      { ...CAP, on: [DRIES[0], LAST] },
      { ...FACE, on: [DRIES[0], LAST] },
      ...(['left', 'right', 'crown'] as const).flatMap((where) => blown(STRAYS[where], BLOWN[where])),
    ],
  },

  Symbol25: picture('_298', { scale: .54, centred: true }),
  /** She shuts her eyes against the warm wind, and enjoys it. */
  Eyefrontblinkcopy: {
    frames: 48,
    parts: [
      { of: 'Bitmap1', x: -3.2, y: -2, scale: .44, centred: true, on: EYES_OPEN },
      { of: 'Bitmap39', x: -3.2, y: -2, scale: .38, centred: true, on: EYES_SHUT },
      { of: 'Symbol20', x: -27.7, y: 9.2, on: EYES_OPEN },
      { of: 'Symbol20', x: 21.3, y: 9.5, on: EYES_OPEN },
      { of: 'Symbol25', x: -30, y: 5.8, on: EYES_OPEN },
      { of: 'Symbol25', x: 23.4, y: 5.8, mirror: true, on: EYES_OPEN },
    ],
  },
  Babymouth01copy_1: { frames: 19, ...picture('_304', { y: 4, scale: .56, centred: true }) },

  hairdryercopy_1: {
    frames: LAST + 1,
    // It swings over her head to the other side, turning as it goes, and leaves for the cupboard at the end.
    parts: [{
      of: 'hairdryerani',
      scale: [-1, 1],
      glide: {
        [CHANGE - 6]: {},
        [CHANGE]: { y: -52, scale: [.05, 1], ease: -.6 },
        [CHANGE + 6]: { y: 0, scale: 1, ease: .6 },
        [LAST - 5]: {},
        [LAST]: { x: -70, alpha: 0, ease: -1 },
      },
    }],
    scripts: {
      [LAST](me) {
        me.stop();
        afterDryer();
      },
    },
  },
  flyingDrops: { frames: DROPS.length * DROP.apart + DROP.frames - 1, parts: DROPS.map(blownOff) },
  inTheWind: {
    ...act(RIG, {
      ...look('still', 'dress', { eyes: ['Eyefrontblinkcopy'], rest: { mouth: { of: 'Babymouth01copy_1', frame: 17 } } }),
      frames: LAST + 1,
      poses: together(GUSTS, dangling(LAST, 6, 13)),
      front: [{ of: 'hairdryercopy_1', y: RIG.parts.face.y }, { of: 'flyingDrops', y: RIG.parts.face.y, on: [4, CHANGE - 10] }],
    }),
    scripts: { 0: (me) => child(me, 'head').gotoAndPlay('drying') },
  },
  bodyBabynormalaskhairdryer: picture('inTheWind'),
});
