/** Pimsy's head and hair as they are every day, with pigtails and bows. */
import { bow } from '../kit/bow.ts';
import { flip, type Point, smooth, symmetric } from '../kit/curves.ts';
import { gloss, HAIR, lock, strand } from '../kit/hair.ts';
import { ear, faceFront, plate } from '../kit/heads.ts';
import { type Ink, part } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';

/**
 * The arms and hands in limbs.ts and the side pictures take their skin from here as well, so a new
 * tone changes them all together.
 */
export const skin = SKIN.peach;
/**
 * The turned head in side-hair.ts shares this colour, which keeps her hair alike from both views.
 */
export const hair = HAIR.chestnut;

/**
 * Three locks are laid from the outside in, with a glossy strand after each of the first two, so
 * the next lock overlaps the strand's edge of the one before. The points are written for the
 * picture's right, where `side` is 1; -1 mirrors them. The side view borrows the right one.
 */
export function pigtail(ink: Ink, id: string, side: number) {
  const onSide = (points: readonly Point[]) => flip(points, side);
  const outer = onSide([
    [86, -140],
    [104, -151],
    [121, -143],
    [129, -122],
    [126, -102],
    [124, -88],
    [130, -74, 'c'],
    [114, -74],
    [104, -88],
    [94, -110],
  ]);
  const middle = onSide([
    [84, -138],
    [101, -144],
    [114, -132],
    [118, -112],
    [113, -92],
    [110, -78],
    [114, -63, 'c'],
    [98, -68],
    [91, -84],
    [86, -108],
  ]);
  const inner = onSide([[82, -136], [95, -138], [104, -124], [105, -106], [99, -88], [96, -72, 'c'], [88, -80], [83, -100]]);
  return part(
    id,
    lock(ink, hair, outer, { edgeOpacity: .5 }) +
      strand(onSide([[102, -145], [117, -134], [122, -114], [117, -92]]), 3.6, hair.gloss, .5) +
      lock(ink, hair, middle, { edgeOpacity: .5 }) +
      strand(onSide([[98, -138], [109, -126], [111, -108], [105, -88]]), 3.6, hair.gloss, .55) +
      lock(ink, hair, inner, { edgeOpacity: .4 }),
  );
}

/** The hair that lies in front of her face. */
const FRINGE = smooth([
  [6, -186],
  [46, -176],
  [79, -151],
  [99, -118],
  [104.5, -84],
  [101, -60],
  [94, -44, 'c'],
  [91, -66],
  [85, -88],
  [74, -106, 'c'],
  [61, -101],
  [43, -107],
  [27, -121],
  [17, -138, 'c'],
  [10, -120],
  [-6, -106],
  [-26, -101],
  [-41, -105, 'c'],
  [-54, -98],
  [-70, -98],
  [-79, -105, 'c'],
  [-87, -88],
  [-91, -66],
  [-94, -44, 'c'],
  [-101, -60],
  [-104.5, -84],
  [-99, -118],
  [-79, -151],
  [-40, -177],
]);

/**
 * The hair comes in two layers because the ears and the face must go between them. `headBase` does
 * that stacking.
 */
function hairFront(ink: Ink) {
  // Only the right half is written down, from the top of the head to the middle below; `symmetric`
  // supplies the left. Most of this cap ends up behind the face and the fringe.
  const cap = symmetric([[0, -184], [42, -176], [78, -151], [99, -118], [105, -84], [102, -58], [92, -38], [70, -60], [0, -90]]);
  const back = part('hair-back', lock(ink, hair, cap, { top: -186, bottom: -40, edgeWidth: 12, edgeBlur: 5, edgeOpacity: .6 }));
  // The four strong strands inside the blurred group mark the partings. Each ends 2 below a notch
  // of `FRINGE`: the first stops at [-79, -103], the notch is at [-79, -105]. If a notch moves,
  // its strand has to move with it, or the parting no longer meets the gap between the locks.
  const inner = ink.glow(-28, -150, 66, 30, hair.gloss, .34) +
    ink.glow(58, -146, 36, 26, hair.gloss, .3) +
    `<g filter="${ink.blur(.7)}">` +
    strand([[10, -184], [-34, -168], [-66, -138], [-79, -103]], 5, hair.dark, .75) +
    strand([[10, -182], [-16, -160], [-35, -132], [-41, -103]], 5, hair.dark, .75) +
    strand([[14, -182], [44, -166], [65, -138], [74, -104]], 5, hair.dark, .75) +
    strand([[12, -184], [12, -166], [14, -152], [17, -136]], 4, hair.deep, .7) +
    '</g>' +
    strand([[2, -178], [-46, -158], [-80, -120], [-92, -76]], 2.4, hair.dark, .4) +
    strand([[20, -180], [64, -158], [87, -122], [94, -80]], 2.4, hair.dark, .4) +
    strand([[8, -178], [-26, -156], [-50, -124], [-58, -100]], 2, hair.dark, .35) +
    gloss(
      [12, -186],
      [
        [-68, -153, 26, .9],
        [-65, -143, 34],
        [-61, -133, 24, .7],
        [-38, -150, 24, .7],
        [-28, -150, 34],
        [-17, -149, 26, .8],
        [-7, -147, 30],
        [36, -152, 30],
        [46, -147, 22, .7],
        [54, -140, 30],
        [61, -132, 20, .7],
      ],
      hair.gloss,
      5.4,
    );
  // Glow, strands and gloss are clipped to the fringe, so they may run past its edge without
  // showing on the face.
  const front = part(
    'hair-front',
    lock(ink, hair, FRINGE, { top: -184, bottom: -50, edgeWidth: 9, edgeBlur: 3.2, edgeOpacity: .55 }) + ink.inside(FRINGE, inner),
  );
  // `mass` is the very outline that `front` is drawn from, so `plate` works with the hair that
  // really lies over the face.
  return { back, front, mass: FRINGE };
}

/** Everything of the head but eyes, brows, nose and mouth: these are exchanged. */
export function headBase(ink: Ink) {
  const face = symmetric(faceFront);
  const hairdo = hairFront(ink);
  // What comes later covers what came before: pigtails, back hair, ears, face, fringe, bows. Mind
  // the signs: the left pigtail takes side -1, but the left ear takes side 1.
  return (
    pigtail(ink, 'pigtail-left', -1) +
    pigtail(ink, 'pigtail-right', 1) +
    hairdo.back +
    ear(ink, skin, 'ear-left', { x: -94, y: -44, side: 1 }) +
    ear(ink, skin, 'ear-right', { x: 94, y: -44, side: -1 }) +
    plate(ink, skin, face, hairdo.mass) +
    hairdo.front +
    bow(ink, 'bow-left', { x: -90, y: -136, turn: -28, size: .95 }) +
    bow(ink, 'bow-right', { x: 90, y: -136, turn: 28, size: .95 })
  );
}
