/** The title screen: Pimsy makes herself up in the dressing room; Play, and the settings, lie in front. */
import { draw } from '../kit/drawing.ts';
import { define, type Drawn, picture } from '../library/define.ts';
import { screenLinkBar } from '../library/link-bar.ts';
import { place } from '../library/places.ts';

/** Four needles, `long` from the middle to each tip; between them it reaches only to `waist`. */
function needles(x: number, y: number, long: number, waist: number): string {
  // Tips and waist corners take turns, clockwise from the top tip. The order matters, as the
  // outline is drawn straight from one to the next and would cross itself otherwise. A waist
  // corner lies waist away along both axes, so a small waist beside a large long makes the needles
  // thin.
  const corners = [[0, -long], [waist, -waist], [long, 0], [waist, waist], [0, long], [-waist, waist], [-long, 0], [-waist, -waist]];
  // Moves the corners to the middle at x, y and joins them; Z draws the last side, so the first
  // corner is not repeated. needles(-1.6, -1.6, 47.15, 4.6) starts at -1.6 -48.75, then goes to 3
  // -6.2 and 45.55 -1.6, apart from rounding.
  return `M${corners.map(([dx, dy]) => `${x + dx!} ${y + dy!}`).join('L')}Z`;
}

const NAME = place('_509', 21.3, 39.2);
const PLANT = [place('dfgdf', 46.1, 194.1, [.644, .672]), place('_32', 55, 308, .21)];
const CLOTHES_RACK = place('ST', 487.9, 258.4, 1, { frame: 3 });
/**
 * Front to back: the door must come before the cupboard's body or it would be hidden. It has a
 * name so that it can be reached from outside, which the plain pieces do not need.
 */
const CUPBOARD: readonly Drawn[] = [
  { of: 'cubboard', name: 'door', x: 209, y: 204.4, scale: 1.1 },
  place('tab', 392, 263, [.937, 1]), // the small table
  place('_359', 129, 92.2, .909), // its body
  place('Bitmap30', 268.2, 92.8), // its side
];
/**
 * The things on the table come before it, so that they are seen lying on top; its shadow and the
 * mirror come after it. Keep that order when adding a piece.
 */
const DRESSING_TABLE: readonly Drawn[] = [
  { of: 'Greeneyesh', name: 'drag_brush', x: 702.1, y: 272.9, scale: 1.088 },
  { of: 'lipsticcopy', name: 'drag_lipstick', x: 664.5, y: 273.7, scale: 1.48 },
  { of: 'facecolourbox', x: 617.7, y: 265.7, scale: [.401, .402], skew: [-.5, 2], pivot: [.1, .1] },
  { of: 'eyeliner', x: 626, y: 244, scale: .8, turn: 11 },
  { of: 'comb', name: 'drag_comb', x: 566, y: 244, scale: [.4, .42], turn: 8 },
  place('dressingTable', 525.6, 223.8, .989), // the table
  place('Bitmap2', 766.9, 393.1, [5.065, 4.171], { skew: [49.5, -157.3] }), // its shadow
  { of: 'flower1', name: 'mirror1', x: 662.6, y: 143.2, scale: [1.058, 1.088], skew: [0, 7.7] },
];

// In Welcome the settings button comes before the three buttons that share its corner, so they lie
// hidden behind it: the credits button, for one, is less than 7 points away. The glint in starwin
// turns from 90 to 180 degrees by frame 29 and is back at 90 on frame 59, so its turn joins up
// when the clip starts over. The room comes last, behind everything.
define({
  starring: {
    parts: [{
      of: draw(
        { d: needles(-1.6, -1.6, 47.15, 4.6), fill: 'rgba(255,255,255,0.498)' },
        { d: needles(-1.4, -1.4, 34.05, 1.6), fill: '#FFFFFF' },
        { d: 'M-17.3 0.9a17.2 17.2 0 1 0 34.4 0a17.2 17.2 0 1 0-34.4 0Z', stroke: '#FFFFFF', width: .5 },
        {
          d: 'M-10.4 0.9a10.3 10.3 0 1 0 20.6 0a10.3 10.3 0 1 0-20.6 0Z',
          fill: { radial: [-.1, .9, 0, -.1, .9, 10.5], stops: [[0, '#FFFFFF'], [1, 'rgba(255,255,255,0)']] },
        },
      ),
    }],
  },
  /** The glint on the game's name. */
  starwin: {
    frames: 60,
    parts: [{ of: 'starring', x: -1.6, y: .1, scale: .489, turn: 90, glide: { 29: { x: -1.7, y: .2, turn: 180 }, 59: { turn: 90 } } }],
  },
  tab: picture('_360', { x: -76.1, y: -75.6, scale: [.797, .75] }),

  Welcome: {
    parts: [
      { of: 'Symbol72', name: 'BtnPlay', x: 172.6, y: 298.9 },
      { of: 'Symbol65', name: 'BtnSetting', x: 726.3, y: 419.5, pivot: [.2, 0] },
      { of: 'Symbol66', name: 'BtnInstruction', x: 729.6, y: 411 },
      { of: 'Symbol67', name: 'BtnCredit', x: 725.4, y: 412.7 },
      { of: 'Symbol68', name: 'BtnSound', x: 729.4, y: 423.6 },
      ...screenLinkBar,
      place('starwin', 342.4, 78.3, 1.545),
      NAME,
      { ...place('bodyBabynormalapplylipstickcopy', 394, 291, .75), name: 'animbaby' },
      ...PLANT,
      CLOTHES_RACK,
      ...CUPBOARD,
      ...DRESSING_TABLE,
      { of: 'ftdfy' }, // the room
    ],
  },
});
