/** Pimsy's everyday hair on her turned head. */
import { smooth } from '../kit/curves.ts';
import { gloss, lock, strand } from '../kit/hair.ts';
import { type Ink, part } from '../kit/ink.ts';
import { hair } from './plain.ts';

/** What lies behind her face. */
const BACK = smooth([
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

/** What lies in front of it. */
const FRONT = smooth([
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

/** Turned to the picture's left. */
export function hair34(ink: Ink) {
  // `BACK` follows nearly the same line over the top of the head as `FRONT`, so that no second
  // edge shows there. Lower down it fills in behind the face.
  const back = part('hair-back', lock(ink, hair, BACK, { top: -186, bottom: -10, edgeWidth: 12, edgeBlur: 5, edgeOpacity: .6 }));
  // As on the front view, the strong strands lead to the notches of the fringe: [31, -103] belongs
  // to the notch at [30, -105], [-33, -136] to the one at [-33, -138]. Notch and strand must be
  // moved together. Overshoot does no harm, because all of this is clipped to `FRONT` below.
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
  // The same three names as `hairFront` returns in plain.ts. `back` and `front` stay apart because
  // the side head clips the back hair around the face but not the front, and `mass` is the outline
  // that `front` is drawn from.
  return {
    back,
    mass: FRONT,
    front: part(
      'hair-front',
      lock(ink, hair, FRONT, { top: -186, bottom: -40, edgeWidth: 9, edgeBlur: 3.2, edgeOpacity: .55 }) + ink.inside(FRONT, inner),
    ),
  };
}
