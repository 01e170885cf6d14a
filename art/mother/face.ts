/** The mother's eyes and mouths, in the turned and the front view alike. */
import { EYE_LEFT } from '../../src/characters/mother/front.ts';
import { NEAR_EYE } from '../../src/characters/mother/side.ts';
import { type Point, smooth, taper } from '../kit/curves.ts';
import { cut, type Draw } from '../kit/cut.ts';
import { brow, IRIS } from '../kit/eyes.ts';
import { type Ink, part, place } from '../kit/ink.ts';
import { mouth, type MouthKind } from '../kit/mouth.ts';
import { placed } from '../kit/placed.ts';
import { shape } from '../kit/solid.ts';
import type { PictureId } from '../list.ts';
import { grownUpEye } from './eye.ts';
import { SKIN_TONE } from './look.ts';

const BROW = '#74422a';

/**
 * Both brows are in the one drawing and are told apart by part name. The worried one is turned by
 * -24 instead of -8 and wrapped in `worried-brow`, the name the cut asks for.
 */
function eyes(ink: Ink): string {
  return grownUpEye(ink, { iris: IRIS.brown, lash: '#43221a', shade: '#f2a3a0', skin: SKIN_TONE }) +
    brow('brow', [-3, -26], 1, { colour: BROW, wide: 13, thick: 2.5, arch: 2.8, turn: -8 }) +
    part('worried-brow', brow('worried', [-1, -25], 1, { colour: BROW, wide: 12, thick: 3, arch: 1.6, turn: -24 }));
}

/**
 * The narrow type keeps other pictures from being placed on this eye's sheet by mistake.
 */
const inEye = (id: '_68' | '_69' | '_70' | '_71' | '_72' | '_73') => placed('mom_eye_01downRightside', id);
// Each layer gets its own picture, the socket too, so the open lid carries neither shade nor iris.
cut(eyes, {
  _71: { show: ['socket'], at: inEye('_71') },
  _68: { show: ['open'], at: inEye('_68') },
  _69: { show: ['half'], at: inEye('_69') },
  _70: { show: ['closed'], at: inEye('_70') },
  _73: { show: ['iris'], at: inEye('_73') },
  _72: { show: ['brow'], at: inEye('_72') },
}, NEAR_EYE);
// Set against the eye of the front view, while the six pictures above belong to the near eye of
// the turned one.
cut(eyes, { _114: { show: ['worried-brow'], at: placed('moeyesdown_fruntcryleftsidecopy', '_114') } }, EYE_LEFT);

/** At rest she smiles with closed lips. */
function smile(ink: Ink): string {
  const { lip, deep } = SKIN_TONE;
  // `upper` runs left to right and `lower` right to left, so joined together they go once round
  // the lips. Listed the same way, they would make the outline cross itself.
  const upper: Point[] = [[-18, -6.6], [-9, -2.6], [-3.4, -2.2], [0, -1.2], [3.4, -2.2], [9, -2.6], [18, -6.6]];
  const lower: Point[] = [[11, 3.4], [5, 7.4], [0, 8.4], [-5, 7.4], [-11, 3.4]];
  const between: Point[] = [[-19, -7.6], [-10, .2], [0, 2.8], [10, .2], [19, -7.6]];
  // The dark line goes over the lips, 1 thick at the corners and 2.2 in the middle, and ends at x
  // 19, one beyond them. The last glow sits below it, on the lower lip.
  return part(
    'smile',
    ink.glow(-19, -7, 4, 3.4, deep, .34) + ink.glow(19, -7, 4, 3.4, deep, .34) +
      shape(smooth([...upper, ...lower]), ink.linear(0, -4, 0, 8, [lip, '#f0858c'])) +
      shape(taper(between, (along) => 1 + 1.2 * Math.sin(Math.PI * along), 24), '#8e2b3c') +
      ink.glow(0, 5.2, 5, 1.6, '#fff', .55),
    place(0, 4, 0, .94),
  );
}

/**
 * Returns a drawing that `cut` can call later with its ink. The default y of 4 matches the drop of
 * `smile`; the laugh sits higher, at 2.6.
 */
const lips = (kind: MouthKind, size: number, y = 4) => (ink: Ink): string => mouth(ink, kind, { y, size, skin: SKIN_TONE });
const MOUTHS = {
  _72_1: smile,
  _137: lips('smile', .96),
  _58: lips('warm', .9),
  _113: lips('laugh', 1.06, 2.6),
  _179: lips('calm', 1.15),
} satisfies { [id in PictureId]?: Draw };
// `Object.entries` widens the keys to plain strings, so the cast restores what `satisfies` has
// checked above.
for (const [id, draw] of Object.entries(MOUTHS) as [PictureId, Draw][]) cut(draw, { [id]: { at: placed('mouthmcopy', id) } });
// Kept out of `MOUTHS` because it is placed by another sheet than the loop's.
cut(lips('wonder', 1), { _115: { at: placed('mouthmcopyssds', '_115') } });
