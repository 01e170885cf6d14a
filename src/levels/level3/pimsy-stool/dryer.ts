/** The dryer at work: its air, and its sweep down her hair and up again. */
import { draw, type Outline } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import { poseSheet } from '../../../library/sheets.ts';

export const DRYER_BOX = [-100, -108, 200, 217] as const;
export const DRYER = fitted('_297', DRYER_BOX);

/** The air goes to the left from the origin, and widens on its way. */
const BLAST = { reach: [93, 87, 80, 74, 80, 87, 93], mouth: 12, widening: .15 } as const;

/** Streaks of air that get further on each frame, in a cone that is blue so that it shows before the pale room. */
function blast(reach: number, frame: number): Drawn {
  const half = (way: number): number => BLAST.mouth + way * BLAST.widening;
  const cone: Outline = {
    d: `M0 ${-half(0)}L${-reach} ${-half(reach)}V${half(reach)}L0 ${half(0)}Z`,
    fill: { linear: [-reach, 0, 0, 0], stops: [[0, 'rgba(110,195,255,0)'], [1, 'rgba(110,195,255,0.75)']] },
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
const NOZZLE = [95, -56] as const;
/** On the picture's left of her head, whose middle is the origin: the nozzle keeps pointing at her hair. */
const SWEEP = { top: { x: -134, y: -106, turn: 36 }, foot: { x: -182, y: 50, turn: -10 }, via: [-194, -44] } as const;
const AT_WORK = { scale: .6, pivot: NOZZLE } as const;
export const HALF_WAY = { ...AT_WORK, x: -176, y: -36, turn: 13 } as const;

define({
  drayer: poseSheet(BLAST.reach.length, BLAST.reach.map(blast)),
  wholeDryer: { parts: [DRYER] },
  hairdryer: {
    parts: [
      DRYER,
      { of: 'drayer', x: NOZZLE[0] - 4, y: NOZZLE[1], scale: [1.9, 2.5], turn: 180 },
    ],
  },
  hairdryerani: {
    frames: 40,
    parts: [{
      of: 'hairdryer',
      ...SWEEP.top,
      ...AT_WORK,
      glide: { 19: { ...SWEEP.foot, via: SWEEP.via }, 39: { ...SWEEP.top, via: SWEEP.via } },
    }],
  },
});
