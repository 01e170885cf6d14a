/** The dryer blows at her hair, on the picture's right and then on its left, until it is dry and stands out all round. */
import { body } from '../../../characters/figure.ts';
import { FACE } from '../../../characters/pimsy/costume/head.ts';
import { flip, moveTo } from '../../../controller/hints.ts';
import { child } from '../../../controller/stages.ts';
import { hush } from '../../../controller/state.ts';
import type { Key, Span } from '../../../kit/definition.ts';
import { draw, type Outline } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { ask, step3 } from '../cast.ts';
import { look, RIG } from '../rig.ts';
import { CAP, FRINGE, type Piece, strands, STRAYS } from './hair.ts';
import { bodyOf, UNCOMBED } from './states.ts';

const CHANGE = 79;
const LAST = 159;
/** When the wind is in each part of her hair, and when the wet head gives way to the dry one. */
const BLOWN = { right: [1, CHANGE + 12], left: [CHANGE - 12, LAST], crown: [CHANGE - 12, LAST] } as const satisfies Record<string, Span>;
const DRIES = [CHANGE - 8, CHANGE + 12] as const;

function afterDryer(): void {
  const { drag_dryer, hint, pimsy4 } = step3();
  hush('dryerSND');
  drag_dryer.gotoAndStop(0);
  moveTo(hint, 260, 236.95);
  flip(hint);
  for (const [state] of UNCOMBED) child(child(pimsy4, bodyOf(state)), 'head').gotoAndStop('dry');
  ask('h_comb');
}

/* ---------- the dryer ---------- */

/** The air goes to the left from the origin, and widens on its way. */
const BLAST = { reach: [93, 87, 80, 74, 80, 87, 93], mouth: 12, widening: .15 } as const;

/** Streaks of air that get further on each frame. */
function blast(reach: number, frame: number): Drawn {
  const half = (way: number): number => BLAST.mouth + way * BLAST.widening;
  const cone: Outline = {
    d: `M0 ${-half(0)}L${-reach} ${-half(reach)}V${half(reach)}L0 ${half(0)}Z`,
    fill: { linear: [-reach, 0, 0, 0], stops: [[0, 'rgba(255,255,255,0)'], [1, 'rgba(255,255,255,0.5)']] },
  };
  const gusts = [-.85, -.5, -.17, .17, .5, .85].map((across, index): Outline => {
    const gone = ((frame + index * 3) % BLAST.reach.length) / BLAST.reach.length;
    const [from, to] = [gone * 56, gone * 56 + 26];
    const [middle, height] = [-(from + to) / 2, across * half((from + to) / 2)];
    const tail = `${-from} ${across * half(from)}`;
    return {
      d: `M${tail}Q${middle} ${height - 5} ${-to} ${across * half(to)}Q${middle} ${height + 2} ${tail}Z`,
      fill: '#fff',
      alpha: 1 - gone * .6,
    };
  });
  return { of: draw(cone, ...gusts) };
}

/** The middle of the nozzle's mouth. */
const NOZZLE = [92, -121] as const;
/** On the picture's left of her head, whose middle is the origin: the nozzle keeps pointing at her hair. */
const SWEEP = { top: { x: -134, y: -106, turn: 36 }, foot: { x: -182, y: 50, turn: -10 }, via: [-194, -44] } as const;

define({
  drayer: poseSheet(BLAST.reach.length, BLAST.reach.map(blast)),
  hairdryer: {
    parts: [
      { of: '_297', x: -101.3, y: -173.9, scale: 1.6 },
      { of: 'drayer', x: NOZZLE[0] - 4, y: NOZZLE[1], scale: [2.776, 3], turn: 180 },
    ],
  },
  hairdryerani: {
    frames: 40,
    parts: [{
      of: 'hairdryer',
      ...SWEEP.top,
      scale: .42,
      pivot: NOZZLE,
      glide: { 19: { ...SWEEP.foot, via: SWEEP.via }, 39: { ...SWEEP.top, via: SWEEP.via } },
    }],
  },
  hairdryercopy_1: {
    frames: LAST + 1,
    parts: [{
      of: 'hairdryerani',
      scale: [-1, 1],
      glide: { [CHANGE - 4]: {}, [CHANGE - 1]: { alpha: .2 }, [CHANGE + 3]: { alpha: 1 } },
      jump: { [CHANGE]: { scale: 1 } },
    }],
    scripts: {
      [LAST](me) {
        me.stop();
        afterDryer();
      },
    },
  },
});

/* ---------- her hair ---------- */

const FLUTTER = { frames: 3, degrees: 9, rising: 24 } as const;

/** Lifted by the wind while it lasts, a piece flaps to and fro, and stays standing out. */
function blown({ ruffled, ...piece }: Piece, index: number, [from, to]: Span): Drawn {
  const glide: Record<number, Key> = { [from]: {}, [to]: { turn: ruffled, ...(piece.frame === 0 && { frame: 0 }) } };
  for (let frame = from + FLUTTER.frames, beat = index; frame < to - 2; frame += FLUTTER.frames, beat++) {
    const risen = Math.min(1, (frame - from) / FLUTTER.rising);
    const flap = Math.sin(beat * 2.1) * FLUTTER.degrees;
    glide[frame] = { turn: piece.turn + (ruffled - piece.turn + flap) * risen, alpha: 1, ...(piece.frame === 0 && { free: true }) };
  }
  return { ...piece, alpha: 0, on: [1, LAST], glide };
}
const blownAll = (pieces: readonly Piece[], frames: Span): Drawn[] => pieces.map((piece, index) => blown(piece, index, frames));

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
      ...blownAll(STRAYS.fringe, BLOWN.crown),
      { ...FRINGE, on: [1, LAST] },
      ...blownAll(strands('left'), BLOWN.left),
      ...blownAll(strands('right'), BLOWN.right),
      { ...CAP, on: [1, LAST] },
      { ...FACE, on: [1, LAST] },
      ...(['left', 'right', 'crown'] as const).flatMap((where) => blownAll(STRAYS[where], BLOWN[where])),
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

  bodyBabynormalaskhairdryer: {
    ...body(
      RIG,
      look('still', 'dress', {
        eyes: ['Eyefrontblinkcopy'],
        rest: { mouth: { of: 'Babymouth01copy_1', frame: 17 } },
        front: [{ of: 'hairdryercopy_1', x: 0, y: RIG.parts.face.y }],
      }),
    ),
    scripts: { 0: (me) => child(me, 'head').gotoAndPlay('drying') },
  },
});
