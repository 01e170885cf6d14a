/**
 * Pimsy's eyes from the front. They blink on their own clock, whatever the body does.
 * The side words in the names don't tell the side: `only` does.
 */
import type { Key, Mask, Place } from '../../kit/definition.ts';
import { outline } from '../../kit/drawing.ts';
import { blink, CLOSED, type Eye, HALF_CLOSED } from '../../library/blink.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { fleeting } from '../../library/fleeting.ts';
import { bothScales, type Spot } from '../../library/geometry.ts';
import type { ClipName } from '../../library/names.ts';
import { EYES_AT } from './front.ts';
import { BUTTERFLIES, LIDS } from './make-up.ts';
import { halfOpenEye, openEye, OPENINGS } from './openings.ts';

/** Two numbers: the eye on the picture's left, then the one on its right. */
type Both<T = number> = readonly [left: T, right: T];

export interface FrontEyes {
  /** Length of the loop: how often she blinks. */
  frames?: number;
  only?: 'left' | 'right';
  worried?: true;
  /** She looks down: her eyes are seen a little from above, and her brows rise. Half lowered lids would look sly. */
  downcast?: true;
  /** Where the irises rest, from looking straight ahead. */
  look?: Both<Spot>;
  /** She looks to one side and to the other after each blink: how far, by the steps of `GLANCE`. */
  glance?: Both<readonly number[]>;
  /** The irises dip a little while the lids come down. */
  nudge?: true;
  /** How far the brows sink while the eyes are half closed, and closed. */
  sink?: Both;
  tears?: true;
  /** Eye shadow; and with `paint` the butterflies on her cheeks too. */
  shaded?: true;
  paint?: true;
}

/** The frames on which a glance steps aside, back, to the other side and back. */
export const GLANCE = [16, 19, 29, 32, 42, 46, 57, 60] as const;

const REST = [
  { eye: [-33.7, -.6], opening: [-30, 5.8], iris: [-27.7, 9.2], nudged: [-27.6, 9.5], brow: [-28.9, -21.9], worried: [-30.6, -18.6] },
  { eye: [27, .4], opening: [23.4, 5.8], iris: [21.3, 9.5], nudged: [21.1, 9.5], brow: [22.3, -21.6], worried: [24, -18.3] },
] as const;

const opening = (path: string, [x, y]: Spot): Mask => ({ of: outline(path), x, y, scale: 1 / EYES_AT.scale });

/** Downcast eyes: the share of their height that is seen, the line towards which they sink, and how far the brows rise. */
const DOWNCAST = { height: .83, towards: 28, brows: 1 };
const fromAbove = <Piece extends Place>({ y = 0, scale, ...piece }: Piece) => {
  const [across, down] = bothScales(scale);
  return { ...piece, y: DOWNCAST.towards + (y - DOWNCAST.towards) * DOWNCAST.height, scale: [across, down * DOWNCAST.height] as const };
};

function eye(side: 0 | 1, { worried, downcast, tears, look, glance, nudge, sink = [3.4, 4.2] }: FrontEyes): Eye {
  const rest = REST[side];
  const mirror = side === 0 ? true : undefined;
  const [dx, dy] = look?.[side] ?? [0, 0];
  const [x, y] = [rest.iris[0] + dx, rest.iris[1] + dy];
  const lid = (of: 'Symbol21' | 'Symbol22' | 'Symbol23'): Drawn => ({ of, x: rest.eye[0], y: rest.eye[1], mirror });
  const [browX, restingY] = worried ? rest.worried : rest.brow;
  const browY = restingY - (downcast ? DOWNCAST.brows : 0);
  const brow: Drawn = { of: 'Symbol18', x: browX, y: browY };
  // The worried brow is the same one turned over, with its inner end raised; with tears it is raised further.
  const steep = tears ? 9 : 0;
  const size = tears ? 1.2 : 1;
  if (worried) Object.assign(brow, side === 0 ? { scale: [size, -size], turn: -20 - steep } : { scale: size, turn: -164.5 + steep });
  else if (side === 1) brow.mirror = true;
  const [open, seenThrough] = [lid('Symbol21'), opening(openEye(OPENINGS.front), rest.opening)];
  return {
    lids: [downcast ? fromAbove(open) : open, lid('Symbol22'), lid('Symbol23')],
    openings: [downcast ? fromAbove(seenThrough) : seenThrough, opening(halfOpenEye(OPENINGS.front), rest.opening)],
    iris: { of: 'Symbol20', x, y },
    nudged: nudge && { x: rest.nudged[0], y: rest.nudged[1] },
    glance: glance && Object.fromEntries(GLANCE.map((frame, i): [number, Key] => [frame, { x: x + glance[side][i]! }])),
    brow,
    lowered: [{ y: browY + sink[0] }, { y: browY + sink[1] }],
  };
}

/** From a place of her bodies to one of the eyes' own clip. */
const withTheEyes = (part: Drawn & { x: number; y: number }): Drawn => ({
  ...part,
  x: (part.x - EYES_AT.x) / EYES_AT.scale,
  y: (part.y - EYES_AT.y) / EYES_AT.scale,
  scale: 1 / EYES_AT.scale,
});
const PAINT = BUTTERFLIES.map((butterfly) => withTheEyes({ ...butterfly, of: 'Symbol31' }));
const shadow = (frames: number): Drawn[] =>
  LIDS.flatMap((lid) => [
    withTheEyes({ ...lid, of: 'Eyelid1copy', on: [[0, HALF_CLOSED[0] - 1], [CLOSED[1] + 1, frames - 1]] }),
    withTheEyes({ ...lid, of: 'Eyelid1copy', y: lid.y + 6, on: HALF_CLOSED }),
    withTheEyes({ ...lid, of: 'Eyelid1', on: CLOSED }),
  ]);

/** Water stands on the lower lid and goes with it as it shuts. Each blink sends a drop down the cheek. */
function weeping(side: 0 | 1): Drawn[] {
  const [x] = REST[side].opening;
  const outward = side ? 1 : -1;
  const at = (aside: number, y: number, size: number) => ({ x: x + outward * aside, y, scale: [.05 * size, .043 * size] as const });
  const sets = CLOSED[0] + 2 * side;
  return [
    {
      of: 'Symbol30',
      x,
      y: 23.4,
      scale: 1.5,
      ...(side && { mirror: true }),
      jump: { [CLOSED[0]]: { y: 20.4 }, [CLOSED[1] + 1]: 'rest' },
    },
    fleeting({ of: '_363_1', centred: true, turn: -90, ...at(4.6, 29, .7) }, [sets, sets + 15], {
      11: { ...at(6, 47, 1.15), alpha: 1, ease: -.6 },
      16: { ...at(4, 55, .8), alpha: 0 },
    }),
  ];
}

export function frontEyes(eyes: FrontEyes): ReturnType<typeof blink> {
  const sides = eyes.only ? [eyes.only === 'left' ? 0 : 1] as const : [0, 1] as const;
  const { frames = 40, paint, shaded = paint } = eyes;
  const clip = blink(frames, sides.map((side) => eye(side, eyes)), eyes.tears && sides.flatMap(weeping));
  return { ...clip, parts: [...clip.parts, ...(paint ? PAINT : []), ...(shaded ? shadow(frames) : [])] };
}

const TENSE = [-1.3, -3.5, -1.3, 0, 1.5, 3, 1.5, 0];
export const TENSE_LEFT: FrontEyes = { frames: 73, only: 'left', worried: true, glance: [TENSE, TENSE], nudge: true, sink: [.8, 2.2] };

const EYES: Partial<Record<ClipName, FrontEyes>> = {
  Eyefrontblink: { nudge: true },
  Eyefrontblinklookdown: { look: [[-.2, 3.3], [0, 3]] },
  Eyefrontblinklookani: { look: [[3.3, -1.7], [3.5, -2]] },
  Eyefrontblinkthink: { look: [[-3, -4.8], [-2.8, -5.2]] },
  shadedEyes: { nudge: true, shaded: true },
  shadedEyesAside: { look: [[4.4, -.6], [4.6, -.9]], shaded: true },
  shadedEyesTense: { frames: 73, worried: true, glance: [TENSE, TENSE], nudge: true, sink: [.8, 2.2], shaded: true },
  shadedEyesSobbing: { frames: 25, worried: true, nudge: true, sink: [2.2, 3.2], tears: true, shaded: true },
  Eyefrontblinkcopy2: { nudge: true, paint: true },
  Eyefrontblinkcopy5: { look: [[3.7, -3.3], [3.5, -2.9]], paint: true },
  Eyefrontblinkcopy6: { look: [[-3.3, -2.2], [-3.4, -2]], paint: true },
  EyefrontblinkLeftside_: { only: 'left', sink: [1.7, 3.5] },
  EyefrontblinkRightside_: { only: 'right', sink: [1.6, 2.8] },
  Babyst4tense_Rightside_T2: TENSE_LEFT,
  Babyst4tense_Leftside_T1: { frames: 73, only: 'right', worried: true, glance: [[], [-2, -4, -2, 0, 1, 5, 2, 0]], sink: [2, 3] },
  Babyst4tense_Rightside_T2_Wid_De: {
    frames: 73,
    worried: true,
    glance: [TENSE, [-1.8, -3.3, -1.8, 0, 1, 4, 1.2, 0]],
    nudge: true,
    sink: [.8, 1],
    paint: true,
  },
  Babyst4happycopy: {
    frames: 73,
    glance: [[-1.2, -3.9, -1.2, 0, 1.5, 3, 1.5, 0], [-1.8, -3.6, -1.8, 0, 1.2, 3.6, 1.2, 0]],
    nudge: true,
    paint: true,
  },
  EyefrontblinkRightside_sobbing: { frames: 25, worried: true, nudge: true, sink: [2.2, 3.2], tears: true },
  Babycrysobing__Rightside_Wid_De: { frames: 25, worried: true, nudge: true, sink: [.8, 1], tears: true, paint: true },
};

define(Object.fromEntries(Object.entries(EYES).map(([name, eyes]) => [name, frontEyes(eyes)])));

define({
  Symbol18: picture('_00011', { x: -7.9, y: -3, scale: [.108, .102], skew: [4.7, 4.2] }),
  Symbol20: picture('_00010', { x: 10.3, y: -9.4, scale: [.23, .202], mirror: true }),
  Symbol21: picture('_0007', { x: 21, y: -21.9, scale: [.28, .261], mirror: true }),
  Symbol22: picture('_008', { x: 21, y: -21.9, scale: [.28, .261], mirror: true }),
  Symbol23: picture('_0009', { x: 21, y: -22, scale: [.28, .261], mirror: true }),
  Symbol30: picture('teardrop', { scale: .57 }),
  Symbol31: picture('tatto', { frame: 0 }),
});
