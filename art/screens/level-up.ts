/** The level-up panel: a frame in front of a peacock's tail, the padlock on the way onward, and the shade over the level. */
import { ellipse, type Point, radians, short, smooth } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { faint, group, type Ink, place, type Stop, tonesOf, whole } from '../kit/ink.ts';
import { box } from '../kit/outlines.ts';
import { GEM } from '../kit/paints.ts';
import { cast, dot, outline, rect, shape } from '../kit/solid.ts';
import { feather, featherEye } from '../pimsy/costume/feathers.ts';
import { SWEET } from './sweets.ts';

/** The opening in which Pimsy is seen; her picture is cut along the same line. */
const OPENING = 'M172.9 510.8Q109.6 320.4 160.8 115.7Q307.9 67.2 464.8 135.2L484.8 490Q403.8 528.7 308.8 528.7Q244 528.7 172.9 510.8Z';
/** The same line, curve by curve. */
const CURVES: readonly (readonly [from: Point, bend: Point, to: Point])[] = [
  [[172.9, 510.8], [109.6, 320.4], [160.8, 115.7]],
  [[160.8, 115.7], [307.9, 67.2], [464.8, 135.2]],
  [[464.8, 135.2], [474.8, 312.6], [484.8, 490]],
  [[484.8, 490], [403.8, 528.7], [308.8, 528.7]],
  [[308.8, 528.7], [244, 528.7], [172.9, 510.8]],
];
/**
 * Ten points from each curve, 50 in all. A curve stops at .9 because its end is the next one's
 * start; taking both would double the point. The third curve is straight, for its bend is the
 * midpoint of its ends. These numbers must stay equal to those in the opening's path.
 */
const EDGE = CURVES.flatMap(([[x0, y0], [x1, y1], [x2, y2]]) =>
  Array.from({ length: 10 }, (_, i): Point => {
    const [gone, left] = [i / 10, 1 - i / 10];
    // The quadratic curve's own formula. Halfway along the first curve it gives .25 * 172.9 + .5 *
    // 109.6 + .25 * 160.8, about 138.2 for x.
    const mix = (from: number, bend: number, to: number) => left * left * from + 2 * left * gone * bend + gone * gone * to;
    return [mix(x0, x1, x2), mix(y0, y1, y2)];
  })
);

const GOLD = ['#fff3b0', '#ffd24d', '#e8981c'];
const TEAL = tonesOf(GEM.turquoise);
const ROSE = ['#ffd6e8', '#ff6aa8', '#c22d70'];

/** The opening's line, so many points further out. The further off the neighbours that give its direction, the rounder its corners. */
function around(out: number, neighbours: number): string {
  const points = EDGE.map(([x, y], i): Point => {
    // Both ends wrap around the closed line: a negative index counts from the back, and the
    // remainder brings a large one to the front. The distance must be from 1 to 24, for at 0 or 25
    // both neighbours are the same point and the division below has no length.
    const [[x0, y0], [x1, y1]] = [EDGE.at(i - neighbours)!, EDGE[(i + neighbours) % EDGE.length]];
    const long = Math.hypot(x1 - x0, y1 - y0);
    // A step at right angles to the direction of travel. Outward is right only because the curves
    // run clockwise: going up the left side, y falls, so x moves left. Listed the other way round,
    // the points would move inward.
    return [x + (y1 - y0) / long * out, y - (x1 - x0) / long * out];
  });
  return smooth(points, true, .33);
}

/** The outer feathers lie behind. */
function tail(ink: Ink): string {
  // From the outermost pair to the middle, so that each feather overlaps those further out and the
  // upright one lies on top. Their places follow an oval around 314, 322, each turned by its own
  // angle.
  const feathers = [-112, 112, -96, 96, -80, 80, -64, 64, -48, 48, -32, 32, -16, 16, 0].map((turn) =>
    group(feather(ink, 0, 1.5), place(314 + Math.sin(radians(turn)) * 112, 322 - Math.cos(radians(turn)) * 116, turn, 1.1))
  );
  return shape(ellipse(314, 322, 250, 150), ink.radial(314, 322, 250, ['#2a5fb0', '#2a5fb0', '#17939c'])) + feathers.join('');
}

function frame(ink: Ink): string {
  // Both are filled shapes, not rings. The gold covers the violet up to 13 from the opening and
  // leaves a violet band 31 wide; the opening itself stays gold until the sunburst is painted over
  // it.
  const [outer, inner] = [around(44, 4), around(13, 2)];
  const violet = {
    fill: ink.linear(0, 50, 0, 570, ['#c9a4ff', '#9a66f5', '#7446dc']),
    edge: { colour: SWEET.violet.deep, width: 20, blur: 8, opacity: .55 },
  };
  return cast(ink, outer, { dx: 0, dy: 8, blur: 8, opacity: .4, colour: '#2a1c5c' }) +
    ink.soft(outer, { ...violet, sheen: { colour: '#fff', width: 8, blur: 3, opacity: .55, drop: 6 } }) +
    ink.soft(inner, { fill: ink.linear(0, 80, 0, 545, GOLD), edge: { colour: '#a3610d', width: 7, blur: 2.4, opacity: .5, drop: -2 } });
}

/** What lies behind Pimsy. */
function sunburst(ink: Ink): string {
  // A step is 11.25 degrees. Each ray takes one step and leaves the next free, so 16 rays go once
  // around. Their length of 420 passes the furthest corner of the opening, about 262 away, so no
  // ray ends in sight.
  const rim = (step: number) => `${short(312 + Math.sin(step * Math.PI / 16) * 420)} ${short(330 - Math.cos(step * Math.PI / 16) * 420)}`;
  const rays = Array.from({ length: 16 }, (_, i) => shape(`M312 330L${rim(2 * i)}L${rim(2 * i + 1)}Z`, '#fff', .4));
  return shape(OPENING, ink.radial(312, 330, 300, ['#fffdf0', '#fff0c4', '#ffd3a8'])) +
    ink.inside(
      OPENING,
      ink.blurred(rays.join(''), 5) + group(outline(OPENING, '#e07a3a', 22, { opacity: .32, filter: ink.blur(8) }), place(0, 4)),
    );
}

function gems(ink: Ink): string {
  // Takes the stone first and the place second, so that one call makes a painter to map over a
  // list of places.
  const gem = (stone: readonly Stop[]) => ([x, y]: readonly number[]) => {
    const setting = faint(dot(0, 2, 15, SWEET.violet.deep), .4) + dot(0, 0, 14, ink.radial(-4, -5, 19, GOLD));
    return group(setting + dot(0, 0, 9, ink.radial(-3, -4, 13, stone)) + shape(ellipse(-3, -4, 3, 2), '#fff', .9), place(x, y));
  };
  return whole(
    'gems',
    ...[[119, 212], [118, 424], [497, 224], [508, 404], [228, 71], [392, 82]].map(gem(TEAL)),
    ...[[110, 318], [503, 314]].map(gem(ROSE)),
    group(featherEye(ink, 0, 0, 0, 3), place(311, 66)),
  );
}

/**
 * The order matters: the frame hides the feet of the feathers, the sunburst covers the gold in the
 * opening, and the gems sit on top of the frame.
 */
const panel = (ink: Ink): string => tail(ink) + frame(ink) + sunburst(ink) + gems(ink);

/** Closed, 56 x 69. */
function padlock(ink: Ink): string {
  const body = box(4, 28, 48, 38, 12);
  const brass = {
    fill: ink.linear(0, 28, 0, 66, ['#fff0a0', '#ffcb3a', '#f09a1c']),
    edge: { colour: '#a3560a', width: 7, blur: 2.6, opacity: .6 },
  };
  const shackle = outline('M16 34V20A12 12 0 0 1 40 20V34', '#6b7191', 10) + outline('M15 34V20A13 13 0 0 1 41 20V34', '#dfe6fb', 5);
  const keyhole = shape('M28 40.5a5.6 5.6 0 0 1 3 10.3l1.6 7.2h-9.2l1.6-7.2a5.6 5.6 0 0 1 3-10.3Z', '#7a3c08');
  return cast(ink, body, { dx: 0, dy: 2, blur: 2, opacity: .4, colour: '#5c2f0a' }) + shackle +
    ink.soft(body, { ...brass, sheen: { colour: '#fff', width: 3, blur: 1, opacity: .8, drop: 3 } }) +
    keyhole;
}

/** The game fades it in. */
const shade = (): string => rect(0, 0, 800, 600, '#2b1a4d');

single({ RTT3ET: panel, MC_Lock: padlock, _5656: shade });
