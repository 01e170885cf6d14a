/** Arms with their short sleeves, the bracelet, and legs in their leggings. */
import { define, type Drawn, picture } from '../../../library/define.ts';
import { mirrored } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { FRONT } from '../front.ts';
import { FOREARM } from '../parts.ts';

/** Her bare upper arm and the sleeve over it, as on the picture's right. */
const sleeved = (arm: Drawn['scale'], sleeve: Drawn['scale'], turn = 0): readonly Drawn[] => [
  { of: '_286', scale: sleeve, x: 0, y: -18, turn, centred: true },
  { of: '_76', scale: arm, centred: true, mirror: true },
];

/** Where the sleeved arms hang from, and how far below it their elbow is. */
export const SLEEVED = { shoulder: [0, -27], long: 46 } as const;

define({
  Babyhand01copyl3_1: { parts: sleeved([.658, .715], .522) },
  Babyhand01copy3: { parts: sleeved(.69, .529, 3.5) },
  babyhand02copyR3_1: { parts: sleeved([.658, .688], [.522, .502]).map(mirrored) },
  handcopy5: {
    ...poseSheet(2, { 0: [{ of: '_326_', scale: .375, x: 0, y: -7, centred: true }, FOREARM], 1: FOREARM }),
    labels: { bc: 0 },
    scripts: { 0: (me) => me.stop() },
  },
});

/** Her legs as they stand in the bodies. With frame 4 the feet wear shoes. */
const SHIN: Drawn = { of: 'B_leg2copy_1', frame: 4, x: -21.8, y: 185.5, scale: 1.05 };
const THIGH: Drawn = { of: '_287', scale: .678 };
export const LEGS = {
  shinLeft: SHIN,
  shinRight: { ...SHIN, x: 21.8, mirror: true },
  footLeft: { ...FRONT.parts.footLeft, frame: 3 },
  footRight: { ...FRONT.parts.footRight, frame: 3 },
  shoeLeft: { ...FRONT.parts.footLeft, frame: 4 },
  shoeRight: { ...FRONT.parts.footRight, frame: 4 },
  thighLeft: { ...THIGH, x: -41.1, y: 118.5 },
  thighRight: { ...THIGH, x: 45, y: 118.6, mirror: true },
} as const satisfies Record<string, Drawn>;

/** Legs and shoes in one piece, for bodies that never take a step. */
define({
  Pimsy_legs: {
    parts: [LEGS.shinRight, LEGS.shoeRight, LEGS.shinLeft, LEGS.shoeLeft].map((part: Drawn) => ({
      ...part,
      x: part.x! + 4.4,
      y: part.y! - 205.4,
    })),
  },
  LEGBOTHBLUE: picture('Pimsy_legs', { x: .1, y: -.4 }),
});
