/** What lies on the dressing table. */
import { ellipse, type Point, smooth, symmetric } from '../../kit/curves.ts';
import { cut, single } from '../../kit/cut.ts';
import { type Cloth, group, type Ink, part, place } from '../../kit/ink.ts';
import { box, heart, rounded, star } from '../../kit/outlines.ts';
import { BRIGHT, LIPSTICK, PAINT } from '../../kit/paints.ts';
import { cast, shape, solid } from '../../kit/solid.ts';

/**
 * Draws small make-up things, then cuts them into pictures for the table and for use in the hand.
 * Comb, eyeliner and palette are drawn level round an origin and turned into place; their cuts
 * name the same angle to set them straight again, so the two numbers must change together. Shapes
 * wrapped in a named part can be left out of a picture by that name, as the comb's shadow and the
 * brush's bristles are.
 */
function comb(ink: Ink): string {
  const shadow = cast(ink, box(-34, -5, 68, 10, 4), { dx: 1, dy: 3, blur: 2, opacity: .34 });
  const teeth = Array.from({ length: 10 }, (_, tooth) => shape(box(-33.4 + tooth * 4.3, -3, 2.8, 11, 1.4), BRIGHT.pink.shade));
  const handle: Point[] = [[18, -5.4], [29, -7.4], [35, -2.4], [29, 2.8], [18, .6]];
  const back = smooth([[-34, -1, 'c'], [-32, -6], [-12, -7.6], [10, -6], ...handle, [9, -.6, 'c']]);
  const drawn = teeth.join('') + solid(ink, back, BRIGHT.pink) + shape(heart(28.4, -2.2, 3), '#fff');
  return group(part('shadow', shadow) + drawn, place(600, 200, 11, .94));
}

function eyeliner(ink: Ink): string {
  const violet: Cloth = { light: '#b48aff', base: '#7d52e6', shade: '#5029b4', deep: '#2c1380' };
  // The tip begins at 8, where the barrel ends, and narrows to a point at 32.
  const point = rounded([[8, -2.6], [22, -2], [32, 0], [22, 2], [8, 2.6]], 1.4);
  return group(solid(ink, box(-30, -2.6, 38, 5.2, 2.4), violet) + solid(ink, point, PAINT.sun), place(613, 210, 13));
}

/**
 * This one drawing is used for two clips below, with different boxes, so a change shows in both.
 */
const lipstick = (ink: Ink): string =>
  solid(ink, box(678, 238, 11, 13, 2), BRIGHT.gold, { side: true }) +
  solid(ink, rounded([[679.6, 239], [679.6, 227, 3], [687.4, 222, 3], [687.4, 239]], 1.6), LIPSTICK);

/** For the eye shadow. */
function brush(ink: Ink): string {
  const teal: Cloth = { light: '#8ff5e6', base: '#25d3c4', shade: '#0f9aa0', deep: '#075a66' };
  const pink: Cloth = { light: '#ffd9e6', base: '#ffa9c6', shade: '#ee7aa4', deep: '#a93b6a' };
  return solid(ink, rounded([[715.4, 258], [716.2, 230], [721, 230], [721.8, 258]], 2), teal) +
    solid(ink, box(714.6, 224, 8, 8, 2), PAINT.sun, { side: true }) +
    part('bristles', solid(ink, smooth([[714, 226], [712, 216], [718.6, 206], [725.4, 216], [723, 226]], true, .33), pink));
}

function palette(ink: Ink): string {
  const base = rounded([[-30, -13], [28, -13], [32, 13], [-28, 13]], 6);
  const pans = ['#27d98a', '#ff7fb4', '#5aa7ff', '#ffcb45', '#b48aff', '#ff8f70'].map((fill, i) => {
    // The first three pans form the upper row and the rest the lower one, which is set 1.6 to the
    // right to follow the slanted base. The fifth, i = 4, lands at -15.4 + 18 = 2.6.
    const [left, y] = i < 3 ? [-17, -5.4] : [-15.4, 5.6];
    return ink.soft(ellipse(left + (i % 3) * 18, y, 7, 4.4), {
      fill,
      edge: { colour: '#2a2a6a', width: 2.4, blur: 1, opacity: .3, drop: 1 },
    });
  });
  return group(
    solid(ink, base, { light: '#8fb0ff', base: '#4a68e0', shade: '#3342b4', deep: '#1a1f6e' }, { edgeWidth: 5 }) + pans.join(''),
    place(640, 232, 9),
  );
}

/** The head of the brush, dipped in green, and the dust that comes off it. */
const GREEN: Cloth = { light: '#c9ffd8', base: '#4ee39a', shade: '#12b377', deep: '#07704c' };
/**
 * Half an outline, from the top down to the foot on the middle line; symmetric supplies the other
 * side.
 */
const BRISTLES = symmetric([[0, 2], [14, 14], [20, 36], [14, 58], [0, 63]]);

/**
 * The same outline is painted twice, rose and then a faded green over it, so the colours share one
 * edge. The shift moves the widest points from -20 and 20 to 12 and 52.
 */
const dipped = (ink: Ink): string =>
  group(solid(ink, BRISTLES, PAINT.rose) + ink.faded([60, 38], solid(ink, BRISTLES, GREEN)), 'translate(32 0)');

/**
 * Returns a drawing function bound to its specks, so two clips can differ in nothing but the list.
 * It needs no ink, as the stars are plain fills.
 */
const dust = (specks: readonly (readonly [x: number, y: number, size: number])[]) => (): string =>
  specks.map(([x, y, size]) => shape(star(x, y, size, { inner: .4, points: 4 }), GREEN.base)).join('');

single({
  _365_: [lipstick, [674.4, 220.2, 19.2, 34.4], [58, 104]],
  _321_: dipped,
  _322_: dust([[8, 24, 7], [52, 18, 6], [18, 7, 5]]),
  ffyuyut7: dust([[22, 94, 13], [16, 44, 9], [52, 16, 12], [84, 32, 8]]),
  _354: (ink) => solid(ink, box(5, 6, 24, 56, 6), BRIGHT.gold, { side: true }),
});
// They lie aslant on the table; their pictures show them straight.
cut(comb, { _317_: { hide: ['shadow'], box: [566, 192, 68, 16.1], turn: 11 } });
// The turn of 13 repeats the angle in eyeliner's place call.
cut(eyeliner, { _355: { box: [582, 206.6, 62, 6.7], turn: 13 } });
cut(palette, { _352: { box: [607.5, 212, 66, 40.4], turn: 9 } });
cut(lipstick, { _353: { box: [677, 221, 13, 31] } });
cut(
  brush,
  { _320_: { at: { x: -7.6, y: -27, scale: [.316, .342] } }, _319_: { hide: ['bristles'], at: { x: -7.2, y: -10.5, scale: .36 } } },
  { y: 26, pivot: [718.6, 258] },
);
