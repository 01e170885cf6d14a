/** Pimsy whole in her finished costume, for pictures that show her in one piece. */
import { HAIR as HANGING, STRAND } from '../../src/characters/pimsy/costume/head.ts';
import { TRIM } from '../../src/characters/pimsy/costume/pieces.ts';
import { laughing } from '../kit/heads.ts';
import { group, type Ink, place, whole, withMirrorImage } from '../kit/ink.ts';
import { shadow } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { band } from './costume/band.ts';
import { hairBehind } from './costume/behind.ts';
import { dress, leg, neck, skirt, sleeve } from './costume/clothes.ts';
import { EYE_DISTANCE, fan, featherEye } from './costume/feathers.ts';
import { cap, face, looseStrand, STRANDS } from './costume/hair.ts';
import { button, earring, eyeShadow, necklace, wornBracelet } from './costume/jewels.ts';
import { butterfly } from './costume/sticker.ts';
import { handIn, limb } from './limbs.ts';

/** The dress with all that is sewn on. */
const trimmedDress = (ink: Ink): string =>
  dress(ink) +
  TRIM.sides.map(([x, y]) => featherEye(ink, -x, y + 64.4, -5, .66) + featherEye(ink, x, y + 64.4, 5, .66)).join('') +
  TRIM.buttons.map((y) => group(button(ink), place(0, y + 64.4))).join('');
/**
 * The hem is given in the skirt's own measure, and 155.1 moves it down to its place here. The eyes
 * tilt more the further out they sit, with their lower ends outwards: at x 50 by -11 degrees, at
 * -50 by 11.
 */
const trimmedSkirt = (ink: Ink): string => skirt(ink) + TRIM.hem.map(([x, y]) => featherEye(ink, x, y + 155.1, -x * .22, 1.06)).join('');

/**
 * The picture's left arm; the right one is its mirror image. Elbow and wrist are each written
 * twice and must agree, as must the width of 11 where the two pieces meet. The bracelet is placed
 * by hand near the mirrored wrist at 73, 100, so it has to follow if the wrist moves.
 */
const arm = (ink: Ink): string =>
  limb(ink, 'upper-arm', [-34, 40], [-57, 70], [11.4, 12, 11]) + limb(ink, 'forearm', [-57, 70], [-73, 100], [11, 12, 8.4]) +
  handIn(ink, 'relaxed', 'hand', [-73, 100], { turn: 24 });

/** The loose hair on the picture's right; the other side is the same. */
const locks = (ink: Ink): string =>
  [...HANGING.right].reverse()
    .map(({ of, x = 0, y = 0, turn }) =>
      group(looseStrand(ink, STRANDS[of as keyof typeof STRANDS]), place(x * .966, y * .966 - 81.5, turn, STRAND.scale / .766))
    ).join('');

function head(ink: Ink): string {
  const makeUp = group(eyeShadow(ink), place(38, -53, 0, 1.06)) + group(butterfly(ink), place(55, -11, -16, .152, .192));
  return face(ink) + withMirrorImage(makeUp + locks(ink)) + laughing(ink, SKIN.peach) + cap(ink) + band(ink);
}

export function pimsyCostume(ink: Ink): string {
  // They turn about 0, 112, the same point from which the fan is drawn, and leave out the middle,
  // between -48 and 48 degrees.
  const eyes = [-80, -64, -48, 48, 64, 80].map((turn) => group(featherEye(ink, 0, -EYE_DISTANCE, 0, 1.3), place(0, 112, turn))).join('');
  // Two degrees about a point below the chin. The hair behind and the head with its earrings share
  // it, or they would come apart.
  const tilted = 'rotate(2 0 26)';
  // Painted from back to front, so the sleeves cover the tops of the arms and the skirt the tops
  // of the legs. The shadow stays outside the whole.
  return shadow(ink, 0, 227, 92) + whole(
    'pimsy',
    group(fan(ink), place(0, 112)) + eyes,
    group(hairBehind(ink), `${tilted} translate(0 12) scale(.98 1.04)`),
    withMirrorImage(leg(ink) + arm(ink)),
    neck(ink) + trimmedDress(ink),
    withMirrorImage(group(sleeve(ink), place(-35, 40, 32))),
    group(wornBracelet(ink), place(70, 94, -28)),
    trimmedSkirt(ink),
    group(head(ink) + withMirrorImage(group(earring(ink), place(-85, 4, 0, 1.3))), tilted),
    necklace(ink),
  );
}
