/** The round buttons, and the arrow that leads from one place to the next. */
import { ellipse, type Point, short, smooth } from '../kit/curves.ts';
import { type Draw, single } from '../kit/cut.ts';
import { type Cloth, faint, group, type Ink, place, tonesOf, whole } from '../kit/ink.ts';
import { type Corner, heart, rounded } from '../kit/outlines.ts';
import { cast, outline, pool, shape, wire } from '../kit/solid.ts';
import { SWEET } from './sweets.ts';

interface Disc {
  x: number;
  y: number;
  radius: number;
}
/**
 * The default place of a sweet, and the centre that the arrows, the gear and the heart reckon
 * from. The other signs have their coordinates written out, so moving this alone would leave them
 * behind.
 */
const BUTTON: Disc = { x: 98.5, y: 91, radius: 88 };

/** The sweet itself, without a sign: white rim, coloured body, a glow from within below and a bright light on top. */
function sweet(ink: Ink, paint: Cloth, { x, y, radius } = BUTTON): string {
  // All measures below are shares of the radius, so a sweet of any size keeps its look. At radius
  // 88 the coloured part is 75.24, which leaves a white rim of 12.76.
  const inner = radius * .855;
  const disc = (size: number, dy = 0) => ellipse(x, y + dy, size);
  // The light sits half an inner radius above the middle, so the lower edge is 1.5 inner radii
  // away from it. The gradient reaches 1.75, and 1.5 / 1.75 is about .86: the full shade arrives
  // just at that edge.
  const fill = ink.radial(x, y - inner * .5, inner * 1.75, [[0, paint.light], [.42, paint.base], [.86, paint.shade], [1, paint.shade]]);
  const body = { fill, edge: { colour: paint.deep, width: radius * .13, blur: radius * .055, opacity: .55, drop: -radius * .03 } };
  const gloss = ink.linear(0, y - inner * .92, 0, y - inner * .03, [[0, '#fff', .9], [.5, '#fff', .34], [1, '#fff', .02]]);
  // Painted from the back to the front. The body is a little smaller than the deep disc under it
  // and lifted by .022 of the radius, so at radius 88 a deep lip of about 3 shows below, and
  // almost nothing above.
  return whole(
    'sweet',
    pool(ink, x, y + radius * .16, radius * 1.07, radius, { opacity: .5, colour: paint.deep }),
    shape(disc(radius), ink.linear(0, y - radius, 0, y + radius, ['#ffffff', '#ffffff', '#e4dcf6'])),
    ink.inside(
      disc(radius),
      outline(disc(radius, -3), paint.deep, short(radius * .1), { opacity: .3, filter: ink.blur(short(radius * .045)) }),
    ),
    shape(disc(inner), paint.deep),
    ink.soft(disc(inner - radius * .012, -radius * .022), body, ink.glow(x, y + inner * .78, inner * .72, inner * .42, paint.light, .75)),
    shape(ellipse(x, y - inner * .47, inner * .76, inner * .44), gloss),
  );
}

/** A sign is painted twice, so it is a function of its paint. */
type Sign = (paint: string) => string;
/**
 * With the even-odd rule a second outline inside the first becomes a hole, whichever way round it
 * is drawn. The gear needs this for its middle.
 */
const area = (path: string): Sign => (paint) => `<path d="${path}" fill="${paint}" fill-rule="evenodd"/>`;
const line = (path: string, width: number): Sign => (paint) => wire(path, paint, width);
const together = (...signs: readonly Sign[]): Sign => (paint) => signs.map((sign) => sign(paint)).join('');

/** A sign in white, with a soft shade in the sweet's own deep colour. */
const raised = (ink: Ink, sign: Sign, paint: Cloth, { height = 150, lift = 1 } = {}): string =>
  group(faint(ink.blurred(sign(paint.deep), 2.6 * lift), .55), place(0, 5 * lift)) +
  sign(ink.linear(0, 0, 0, height, ['#ffffff', '#ffffff', '#efe8ff']));

/**
 * The sign is settled when the button is defined, but nothing is painted until an ink is handed
 * in.
 */
const button = (paint: Cloth, sign: Sign): Draw => (ink) => sweet(ink, paint) + raised(ink, sign, paint);

/**
 * The x values count from the middle of the button, while the y values are places in the picture.
 * That lets one list serve both directions: the tip at 53.5 lands on 152 for side 1 and on 45 for
 * side -1.
 */
const ARROW: readonly Point[] = [[53.5, 91], [2.5, 41], [2.5, 69], [-50.5, 69], [-50.5, 113], [2.5, 113], [2.5, 141]];
const arrow = (side: number): Sign => area(rounded(ARROW.map(([x, y]): Corner => [BUTTON.x + x * side, y]), 10));

function gear(): Sign {
  const [teeth, radius] = [8, 56];
  // Four corners for each tooth, as shares of its turn and of the radius. With 8 teeth a turn is
  // 45 degrees, so the foot is 13.5 degrees to either side at radius 41.44, and the top 9 degrees
  // at radius 56.
  const tooth = (nth: number) =>
    [[-.3, .74], [-.2, 1], [.2, 1], [.3, .74]].map(([aside, out]): Corner => {
      const angle = (nth + aside) / teeth * 2 * Math.PI;
      // Sine for x and minus cosine for y put angle 0 at the top and go clockwise, so tooth 0
      // points straight up.
      return [BUTTON.x + Math.sin(angle) * radius * out, BUTTON.y - Math.cos(angle) * radius * out];
    });
  return area(
    rounded(Array.from({ length: teeth }, (_, nth) => tooth(nth)).flat(), radius * .1) + ellipse(BUTTON.x, BUTTON.y, radius * .32),
  );
}

/**
 * An arc around 94, 91, open .82 radians above and below the level, bulging to the right. For
 * radius 24 it begins and ends near x 110.4, about 17.5 above and below the middle.
 */
function wave(radius: number): Sign {
  const [x, half] = [short(94 + Math.cos(.82) * radius), Math.sin(.82) * radius];
  return line(`M${x} ${short(BUTTON.y - half)}A${radius} ${radius} 0 0 1 ${x} ${short(BUTTON.y + half)}`, 13);
}

const speaker = area(rounded([[34, 74], [56, 74], [85, 48], [92, 48], [92, 134], [85, 134], [56, 108], [34, 108]], 7));
const question = together(line('M74 72C74 40 124 40 124 70C124 92 99 88 99 110', 20), area(ellipse(99, 137, 12)));

const playButton = button(SWEET.green, area(rounded([[70, 40], [150, 91], [70, 142]], 15)));
const settingsButton = button(SWEET.blue, gear());
const instructionsButton = button(SWEET.yellow, question);
const creditsButton = button(SWEET.pink, area(heart(BUTTON.x, 94, 51)));
/**
 * The waves reach x 118 and 143 at the middle of their lines. Being 13 wide, they leave 12 clear
 * between them.
 */
const soundOnButton = button(SWEET.teal, together(speaker, wave(24), wave(49)));
const soundOffButton = button(SWEET.plum, together(speaker, line('M112 73L148 109M148 73L112 109', 15)));
const backButton = button(SWEET.orange, arrow(-1));
const nextButton = button(SWEET.orange, arrow(1));

/** 323 by 308; its signs are pictures of their own. */
const roundBase = (ink: Ink): string => sweet(ink, SWEET.violet, { x: 161.5, y: 149, radius: 144 });

/** 95 by 81. */
function homeSign(ink: Ink): string {
  // The right half from the eaves down to the doorway; the third number is a corner's own radius.
  // The left half is mirrored at 95 - x and reversed, so that the outline runs on around the house
  // without crossing itself. The doorway is a notch in that outline, from x 36 to 59.
  const right: Corner[] = [[91, 41], [84, 47], [77, 47], [77, 76], [59, 76, 3], [59, 54, 8]];
  const left = right.map(([x, y, radius]): Corner => [95 - x, y, radius]).reverse();
  return raised(ink, area(rounded([[47.5, 4], ...right, ...left], 5)), SWEET.violet, { height: 81, lift: .5 });
}

/** 70 by 82. */
function replaySign(ink: Ink): string {
  const [radius, start, end] = [24, .25, 5.25];
  /** A point of the ring, moved outward and straight ahead. */
  const at = (angle: number, out = 0, ahead = 0): Corner => [
    short(33 + Math.cos(angle) * (radius + out) - Math.sin(angle) * ahead),
    short(48 + Math.sin(angle) * (radius + out) + Math.cos(angle) * ahead),
  ];
  // The ring covers 5 radians, more than half a circle, so the large-arc flag must be 1. The
  // points are joined straight into the path, which works only while they hold two numbers and no
  // corner radius.
  const ring = line(`M${at(start).join(' ')}A${radius} ${radius} 0 1 1 ${at(end).join(' ')}`, 14.5);
  // The point lies 24 ahead of the ring's end, and the base 3 behind it, so that the two overlap
  // without a gap. The base reaches 21 to either side, well beyond the line's half width of 7.25.
  const tip = area(rounded([at(end, 0, 24), at(end, 21, -3), at(end, -21, -3)], 4));
  return raised(ink, together(ring, tip), SWEET.violet, { height: 82, lift: .5 });
}

/** To the next place, 197 by 103: it points left, and its shaft stays plain for a word. */
function exitArrow(ink: Ink): string {
  const paint = SWEET.orange;
  const rim = rounded([[3, 48, 12], [72, 1, 13], [72, 21, 3], [192, 21, 22], [192, 75, 22], [72, 75, 3], [72, 95, 13]]);
  // Corner for corner the same arrow as the rim, drawn further in. If one changes, the other must
  // follow, or the white border becomes uneven.
  const body = rounded([[16, 48, 7], [63, 15, 7], [63, 30, 4], [183, 30, 14], [183, 66, 14], [63, 66, 4], [63, 81, 7]]);
  const gloss = smooth([[14, 42], [60, 12], [120, 26], [190, 24], [190, 40], [120, 43], [58, 41]]);
  return cast(ink, rim, { dx: 0, dy: 3, blur: 2, opacity: .5, colour: paint.deep }) +
    shape(rim, ink.linear(0, 0, 0, 103, ['#ffffff', '#ffffff', '#f0e2f2'])) +
    ink.soft(body, {
      fill: ink.linear(0, 16, 0, 88, [...tonesOf(paint), paint.shade]),
      edge: { colour: paint.deep, width: 9, blur: 3.4, opacity: .55 },
    }) +
    ink.inside(body, shape(gloss, '#fff', .38));
}

single({
  _520: playButton,
  _511: settingsButton,
  _512: instructionsButton,
  _513: creditsButton,
  _514: soundOnButton,
  _515: soundOffButton,
  _516: backButton,
  _517: nextButton,
  _530: roundBase,
  b28: homeSign,
  b29: replaySign,
  _59: exitArrow,
});
