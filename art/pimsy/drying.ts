/** Pimsy under the dryer: her wet head, the locks that fly, and the face that she makes. */
import '../../src/characters/pimsy/index.ts';
import '../../src/levels/level3/pimsy-stool/index.ts';
import { OPENINGS } from '../../src/characters/pimsy/openings.ts';
import { LOCK_BOX } from '../../src/levels/level3/pimsy-stool/hair.ts';
import { flip, type Point, smooth, symmetric, taper } from '../kit/curves.ts';
import { cut, single } from '../kit/cut.ts';
import { gloss, HAIR, type Hair, lock, strand } from '../kit/hair.ts';
import { faceFront, nose, plate } from '../kit/heads.ts';
import { group, type Ink, part, place } from '../kit/ink.ts';
import { mouth } from '../kit/mouth.ts';
import { placed } from '../kit/placed.ts';
import { shape } from '../kit/solid.ts';
import { brow, lids } from './eyes.ts';
import { skin } from './plain.ts';

const DRY = HAIR.chestnut;
export const WET: Hair = { gloss: '#e8c3a6', light: '#8f5530', base: '#6a381f', dark: '#4d2614', deep: '#34170c' };

/** A lock along a line: narrow at its root, full in the middle, and pointed. */
export function wavy(ink: Ink, hair: Hair, line: readonly Point[], width: number): string {
  // The root gets about .6 of `width`, the fullest place is two fifths of the way along, and the
  // tip keeps .5: for a width of 20 that is 12.5, 20.5 and .5. `along` must stay within 0 to 1, as
  // a sine below zero raised to .7 is NaN.
  const outline = taper(line, (along) => width * Math.sin(Math.PI * (.16 + .84 * along)) ** .7 + .5, 30);
  // The last point is left out, so a streak ends before the tip. The shift is not mirrored: the
  // light streak lies left and the dark one right on a flipped lock too.
  const beside = (shift: number): Point[] => line.slice(0, -1).map(([x, y]) => [x + shift * width, y + 4]);
  return lock(ink, hair, outline, { edgeWidth: 4.4, edgeBlur: 1.7, edgeOpacity: .55 }) +
    ink.inside(outline, strand(beside(-.16), width * .16, hair.gloss, .5) + strand(beside(.2), width * .12, hair.deep, .45));
}

/* ---------- wet ---------- */

/** It clings to her head; the fringe has stuck together in points. */
const CLINGING = smooth([
  [0, -184],
  [42, -176],
  [78, -151],
  [98, -118],
  [103, -84],
  [101, -50],
  [94, -30, 'c'],
  [89, -66],
  [82, -92],
  [73, -106, 'c'],
  [70, -97],
  [63, -88, 'c'],
  [55, -102],
  [48, -118, 'c'],
  [42, -105],
  [29, -96, 'c'],
  [25, -110],
  [19, -124, 'c'],
  [13, -101],
  [-3, -82, 'c'],
  [-5, -102],
  [-13, -120, 'c'],
  [-21, -106],
  [-35, -97, 'c'],
  [-38, -108],
  [-45, -119, 'c'],
  [-54, -102],
  [-66, -90, 'c'],
  [-69, -98],
  [-74, -106, 'c'],
  [-83, -92],
  [-89, -66],
  [-94, -30, 'c'],
  [-101, -50],
  [-103, -84],
  [-98, -118],
  [-78, -151],
  [-42, -176],
]);

/** On the picture's right, back to front: each lock's line and width. */
const DRIPPING: readonly (readonly [line: readonly Point[], width: number])[] = [
  [[[84, -90], [90, -40], [80, -4], [84, 16], [76, 34]], 20],
  [[[90, -124], [105, -84], [105, -50], [116, -20], [114, 4], [122, 16]], 17],
  [[[88, -122], [99, -80], [103, -36], [98, -4], [105, 18], [100, 36]], 19],
  [[[82, -120], [92, -84], [91, -52], [95, -24], [88, 2], [91, 18]], 14],
];

function wetHead(ink: Ink): string {
  // `lower` lifts each point by its index in the line, since y grows downward. At 2.4 the root
  // stays, the sixth point rises by 12, and a lock that ended at 36 ends at 24, so the two sides
  // are not exact mirror images.
  const hanging = (side: number, lower: number): string =>
    DRIPPING.map(([line, width]) => wavy(ink, WET, flip(line, side).map(([x, y], index) => [x, y - lower * index]), width)).join('');
  // Each line ends 3 past a notch of the fringe in `CLINGING`, and the clip to that outline cuts
  // off the rest. The points are copied from there, so move both together.
  const partings = [[-74, -106], [-45, -119], [-13, -120], [19, -124], [48, -118], [73, -106]]
    .map(([x, y]) => strand([[8, -184], [x * .7 + 4, -156], [x, y + 3]], 4.6, WET.deep, .7)).join('');
  const shine = [
    [-70, -138, 30],
    [-56, -146, 24, .7],
    [-34, -150, 36],
    [-22, -152, 22, .7],
    [2, -148, 38],
    [32, -150, 34],
    [60, -142, 32],
  ] as const;
  // The clinging hair is painted after the hanging locks, so it hides their roots.
  return plate(ink, skin, symmetric(faceFront), CLINGING) + nose(ink, skin, 0, -21) + hanging(1, 0) + hanging(-1, 2.4) +
    lock(ink, WET, CLINGING, { top: -184, bottom: -40, edgeWidth: 7, edgeBlur: 2.6, edgeOpacity: .5 }) +
    ink.inside(
      CLINGING,
      ink.glow(-24, -150, 66, 26, WET.gloss, .26) + ink.blurred(partings, .7) + gloss([8, -188], shine, '#fff', 4),
    );
}

cut(wetHead, { _277: { at: placed('bodyBabynormalaskhairdryer', '_277') } });

/* ---------- flying ---------- */

/** It melts into her hair at its root, and ends in a flick to the picture's left (1) or right (-1). `wave` is how far it snakes. */
function flying(side: number, wave: number) {
  // `wave` pushes neighbouring points to opposite sides, and bends the two locks against each
  // other: at 5 the second point is at 13 on the short one and -7 on the long one, while at -5
  // both are at 3.
  const short: Point[] = [[6, 0], [8 + wave, 26], [4 - wave, 52], [wave, 74], [-12, 86]];
  const long: Point[] = [[-2, 0], [-2 - wave, 28], [7 + wave, 58], [6, 82], [-8 + wave * 2, 96]];
  const both = (ink: Ink): string => wavy(ink, DRY, flip(short, side), 13) + wavy(ink, DRY, flip(long, side), 17);
  // The pictures made here share one box, so the roots sit at the same height in each. They fade
  // in over the top 26.
  return [(ink: Ink): string => ink.faded([0, 26], both(ink)), LOCK_BOX] as const;
}

single({
  _295: flying(-1, 2),
  _296: flying(-1, -4),
  _293: flying(-1, 5),
  _294: flying(-1, -1),
  _289: flying(1, 4),
  _290: flying(1, -2),
  _291: flying(1, 1),
  _292: flying(1, -5),
});

/* ---------- her face ---------- */

/** Shut with pleasure: an arch with its lashes, the outer corner at the left. */
function beaming(): string {
  const lash = (line: readonly Point[], width: (along: number) => number): string => shape(taper(line, width, 20), '#43221a');
  return lash([[20, 7], [12, -3], [0, -7], [-12, -3], [-21, 7]], (along) => 2 + 3.8 * Math.sin(Math.PI * (.08 + .8 * along))) +
    lash([[-18, 3], [-24, 1.4], [-29, -2.6]], (along) => 4.4 * (1 - along) + .4) +
    lash([[-14, -1.6], [-19, -5], [-22, -10]], (along) => 4 * (1 - along) + .4);
}

function face(ink: Ink): string {
  // Drawn about the eye, so it moves and mirrors with it. Its top comes to y -89.7 on the head,
  // 1.5 above the brow in front.ts.
  const raised = brow([[-8, -38], [-3.6, -40], [1.6, -40.8], [6.8, -40], [11, -38]]);
  // The brow is inside both parts, so it stays when the open eyes give way to the shut ones.
  // `beaming` ignores the name; `lids` builds `left-ball` and `right-ball` from it, by which the
  // pieces are cut below.
  const both = (name: string, eye: (id: string) => string): string =>
    part(name, group(eye('left') + raised, place(-37.3, -48.9)) + group(eye('right') + raised, place(36.8, -48.9, 0, -1, 1)));
  return both('open', (id) => lids(ink, id, OPENINGS.front, 'open')) + both('shut', beaming) +
    mouth(ink, 'laugh', { x: -1, y: -3, size: .86, skin });
}

const seen = (id: 'Bitmap1' | 'Bitmap39' | '_298' | '_304') => placed('bodyBabynormalaskhairdryer', id);
// The open eyes are cut without their balls, and `_298` holds the left ball alone.
cut(face, {
  Bitmap1: { show: ['open'], hide: ['left-ball', 'right-ball'], at: seen('Bitmap1') },
  Bitmap39: { show: ['shut'], at: seen('Bitmap39') },
  _298: { show: ['left-ball'], at: seen('_298') },
  _304: { show: ['mouth'], at: seen('_304') },
});
