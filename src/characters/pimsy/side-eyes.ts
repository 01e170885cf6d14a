/**
 * Pimsy's eyes when she is turned to one side: a larger one, and a smaller one across the nose. The bodies show
 * the larger one mirrored, so the two irises move in opposite directions here and the same way on her face.
 */
import type { Key, Place } from '../../kit/definition.ts';
import { outline } from '../../kit/drawing.ts';
import { blink } from '../../library/blink.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { Spot } from '../../library/geometry.ts';
import type { ClipName } from '../../library/names.ts';
import { GLANCE } from './front-eyes.ts';
import { halfOpenEye, openEye, OPENINGS } from './openings.ts';

const KINDS = {
  near: {
    lids: [
      { of: '_07', x: -34.7, y: -37.9, scale: [.415, .38] },
      { of: '_08', x: -34.7, y: -37.9, scale: [.415, .38] },
      { of: '_09', x: -34.7, y: -37.9, scale: [.415, .38] },
    ],
    iris: { of: '_010', x: 6.3, y: -11.5, scale: [.304, .28], turn: 45 },
    /** Its middle, and the scale that undoes the bodies' own. */
    opening: { x: 4.4, y: 2, scale: .97 },
    brow: { scale: [.163, .15], skew: [4.9, 4.1] },
  },
  far: {
    lids: [
      { of: '_33', x: 27.4, y: -28.3, scale: [.53, .496], mirror: true },
      { of: '_34', x: 27.1, y: -29, scale: [.53, .496], mirror: true },
      { of: '_35', x: 26.9, y: -29.4, scale: [.53, .496], mirror: true },
    ],
    iris: { of: '_010', x: 6.8, y: -11.7, scale: [.309, .288], skew: [-36.9, 145.8] },
    opening: { x: 4.4, y: 1.6, scale: [1.1, 1.03] },
    brow: { scale: [.165, .169], skew: [2.4, .3] },
  },
} satisfies Record<string, { lids: readonly [Drawn, Drawn, Drawn]; iris: Drawn; opening: Place; brow: Place }>;

interface SideEye {
  frames?: number;
  /** Where the brow is while the eye is open, half closed and closed; and its own shape, if it is a worried one. */
  brow: readonly [open: Spot, half: Spot, closed: Spot];
  worried?: Place;
  /** Where the iris rests, and how far it dips while the lid comes down. */
  look?: Spot;
  dip?: number;
  glance?: readonly Spot[];
  tear?: Place;
}

export function sideEye(
  kind: keyof typeof KINDS,
  { frames = 40, brow, worried, look, dip = kind === 'near' ? 1 : 0, glance, tear }: SideEye,
): ReturnType<typeof blink> {
  const { lids, iris, opening, brow: upright } = KINDS[kind];
  const at = ([x, y]: Spot): Place => ({ x, y });
  const rest = at(look ?? [iris.x, iris.y]);
  const eye = {
    lids,
    openings: [{ of: outline(openEye(OPENINGS[kind])), ...opening }, { of: outline(halfOpenEye(OPENINGS[kind])), ...opening }] as const,
    iris: { ...iris, ...rest },
    nudged: dip ? { y: rest.y! + dip } : undefined,
    glance: glance && Object.fromEntries(glance.map((spot, i): [number, Key] => [GLANCE[i]!, at(spot)])),
    brow: { of: '_011', ...(worried ?? upright), ...at(brow[0]) } as Drawn,
    lowered: [at(brow[1]), at(brow[2])] as const,
  };
  return blink(frames, [eye], tear && [{ of: 'sobingdrop', ...tear }]);
}

const level = (y: number, xs: readonly number[]): Spot[] => xs.map((x) => [x, y]);

/** Each mood is a pair of twins that blink and glance together. */
const PAIRS: readonly [near: ClipName, SideEye, far: ClipName, SideEye][] = [
  [
    'Eyeblink002',
    { brow: [[-8.5, -42.2], [-8.6, -40.2], [-8.7, -38.2]] },
    'Eyebkink001',
    { brow: [[-9.1, -42.6], [-9.5, -40.3], [-9.9, -38]] },
  ],
  [
    'Eyeblinkwacth1',
    { frames: 75, brow: [[-8.5, -42.2], [-8.5, -39.6], [-8.5, -38.4]], glance: level(-11.2, [9, 14.1, 9, 6.3, 2.1, -3.3, 2.4, 6.3]) },
    'Eyebkinkwatch',
    {
      frames: 75,
      brow: [[-9.1, -42.6], [-9.3, -41.4], [-9.7, -39]],
      glance: [[3.5, -12], [.3, -12.2], [2.9, -12], [6.8, -11.7], [11.3, -11.4], [15.2, -11.1], [11.3, -11.4], [6.8, -11.7]],
    },
  ],
  [
    'Eyeblinkwacthtense1',
    {
      frames: 75,
      brow: [[-9.1, -31.5], [-8.8, -29.9], [-9.2, -29.1]],
      worried: { scale: [.173, .158], skew: [172.4, -6.8] },
      glance: level(-11.2, [9, 10.9, 8.2, 6.3, 3.3, -1.3, 3.6, 6.3]),
    },
    'Eyebkinkwatchtense',
    {
      frames: 75,
      brow: [[-9.3, -32.2], [-9.2, -31.6], [-9.4, -30]],
      worried: { scale: [.17, .169], skew: [178.6, -5.1] },
      glance: [[3.5, -12], [1.7, -12.2], [3.9, -12], [6.8, -11.7], [9.7, -11.4], [13.6, -11.1], [9.9, -11.4], [6.8, -11.7]],
    },
  ],
  [
    'Eyeblinklookmom2',
    { brow: [[-8.5, -42.2], [-8.5, -39.6], [-8.5, -38.4]], look: [7.4, -18], dip: 1.6 },
    'Eyebkinklookmom1',
    { brow: [[-9.1, -42.6], [-9.3, -41.4], [-9.7, -39]], look: [4.9, -19.8] },
  ],
  [
    'Eyeblinksobbing1',
    {
      brow: [[-7.7, -29.3], [-7.8, -28.3], [-7.9, -26.3]],
      worried: { scale: [.163, .15], skew: [170.7, -8.6] },
      tear: { x: 6, y: 26, scale: [1.08, 1.04] },
    },
    'Eyebkinksobbing',
    {
      brow: [[-8.3, -30.2], [-8.7, -27.9], [-9.1, -25.6]],
      worried: { scale: [.165, .169], skew: [172.9, -5] },
      tear: { x: 2.4, y: 25, scale: [1.08, 1.17], skew: [15.1, 15.1] },
    },
  ],
];

define(
  Object.fromEntries(PAIRS.flatMap(([near, nearEye, far, farEye]) => [[near, sideEye('near', nearEye)], [far, sideEye('far', farEye)]])),
);
define({ sobingdrop: picture('_20', { x: -16.8, y: -9.9, scale: .381 }) });
