/** Pimsy's head and hair as they are every day, with pigtails and bows. */
import { bow } from '../kit/bow.ts';
import { flip, type Point, smooth, symmetric } from '../kit/curves.ts';
import { gloss, HAIR, lock, strand } from '../kit/hair.ts';
import { ear, faceFront, plate } from '../kit/heads.ts';
import { type Ink, part } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';

export const skin = SKIN.peach;
export const hair = HAIR.chestnut;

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

function hairFront(ink: Ink) {
  const cap = symmetric([[0, -184], [42, -176], [78, -151], [99, -118], [105, -84], [102, -58], [92, -38], [70, -60], [0, -90]]);
  const back = part('hair-back', lock(ink, hair, cap, { top: -186, bottom: -40, edgeWidth: 12, edgeBlur: 5, edgeOpacity: .6 }));
  const mass = smooth([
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
  const front = part(
    'hair-front',
    lock(ink, hair, mass, { top: -184, bottom: -50, edgeWidth: 9, edgeBlur: 3.2, edgeOpacity: .55 }) + ink.inside(mass, inner),
  );
  return { back, front, mass };
}

/** Everything of the head but eyes, brows, nose and mouth: these are exchanged. */
export function headBase(ink: Ink) {
  const face = symmetric(faceFront);
  const hairdo = hairFront(ink);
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

/** Turned to the picture's left. */
export function hair34(ink: Ink) {
  const skull = smooth([
    [-18, -184],
    [20, -186],
    [62, -176],
    [94, -146],
    [107, -104],
    [106, -72],
    [101, -54],
    [94, -42],
    [78, -36],
    [20, -44],
    [-60, -60],
    [-88, -80],
    [-90, -118],
    [-78, -150],
    [-52, -174],
  ]);
  const back = part('hair-back', lock(ink, hair, skull, { top: -186, bottom: -10, edgeWidth: 12, edgeBlur: 5, edgeOpacity: .6 }));
  const mass = smooth([
    [-20, -184.5],
    [18, -187],
    [60, -177],
    [93, -147],
    [107, -104],
    [106, -74],
    [101, -56],
    [95, -45, 'c'],
    [89, -52],
    [84, -60],
    [75, -66],
    [62, -62],
    [55, -40, 'c'],
    [49, -64],
    [41, -88],
    [30, -105, 'c'],
    [14, -100],
    [-8, -105],
    [-24, -119],
    [-33, -138, 'c'],
    [-42, -122],
    [-56, -109],
    [-71, -103, 'c'],
    [-80, -90],
    [-84.5, -70, 'c'],
    [-89.5, -90],
    [-90.5, -118],
    [-79, -150],
    [-53, -175],
  ]);
  const inner = ink.glow(34, -150, 56, 30, hair.gloss, .36) +
    ink.glow(-58, -146, 26, 24, hair.gloss, .25) +
    `<g filter="${ink.blur(.7)}">` +
    strand([[-18, -185], [10, -166], [28, -136], [31, -103]], 5, hair.dark, .75) +
    strand([[-16, -185], [34, -172], [58, -130], [56, -50]], 4.6, hair.dark, .6) +
    strand([[-22, -185], [-52, -160], [-68, -132], [-72, -101]], 4.6, hair.dark, .75) +
    strand([[-20, -186], [-24, -168], [-29, -152], [-33, -136]], 4, hair.deep, .7) +
    '</g>' +
    strand([[-8, -184], [52, -172], [84, -140], [92, -92]], 2.4, hair.dark, .4) +
    strand([[-10, -182], [22, -158], [42, -126], [47, -92]], 2.2, hair.dark, .35) +
    gloss(
      [-20, -189],
      [
        [-66, -140, 24],
        [-56, -146, 30],
        [-46, -150, 20, .7],
        [1, -152, 28],
        [11, -149, 22, .7],
        [21, -146, 32],
        [58, -151, 34],
        [54, -142, 24, .7],
        [49, -132, 34],
        [43, -123, 22, .7],
      ],
      hair.gloss,
      5.4,
    );
  return {
    back,
    mass,
    front: part(
      'hair-front',
      lock(ink, hair, mass, { top: -186, bottom: -40, edgeWidth: 9, edgeBlur: 3.2, edgeOpacity: .55 }) + ink.inside(mass, inner),
    ),
  };
}
