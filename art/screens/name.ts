/** The game's name on the title screen, 435 x 166: it climbs to the right. */
import { ellipse } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { faint, group, type Ink, place } from '../kit/ink.ts';
import { shape, wire } from '../kit/solid.ts';
import { featherEye } from '../pimsy/costume/feathers.ts';
import { GOLD } from './words.ts';

/** Letters as the middle lines of thick tubes: foot of the letter at y 0. */
const LETTERS = {
  V: 'M0 -98C13 -64 23 -40 35 -13C47 -40 57 -64 70 -98',
  e: 'M9 -36L57 -42C57 -56 47 -64 33 -64C17 -64 6 -52 6 -37C6 -20 18 -10.5 34 -10.5C44 -10.5 52 -14 57 -20',
  l: 'M0 -99V-27C0 -16 5 -10.5 14 -10.5',
  m: 'M0 -61V-10.5M0 -42C2 -56 10 -63.5 20 -63.5C32 -63.5 36 -55 36 -44V-10.5M36 -42C38 -56 46 -63.5 56 -63.5C68 -63.5 72 -55 72 -44V-10.5',
  o: ellipse(27, -37, 25, 27),
  r: 'M0 -61V-10.5M0 -38C3 -55 14 -64 30 -61',
  a: 'M52 -37A26 26.5 0 1 1 0 -37A26 26.5 0 1 1 52 -37M52 -61V-26C52 -16 56 -11 64 -10.5',
};
type Letter = keyof typeof LETTERS;

/**
 * Painted in this order, so within one layer a later letter lies over the one before it. Each foot
 * stands higher than the last, from y 138 up to 74, which makes the word climb, and the negative
 * turns tilt the letters the same way.
 */
const NAME: readonly (readonly [letter: Letter, at: string])[] = [
  ['V', place(45, 138, -13, .92)],
  ['e', place(110, 126, -11, .77)],
  ['l', place(169, 113, -11, .77)],
  ['m', place(196, 108, -12, .77)],
  ['o', place(261, 95, -11, .81)],
  ['r', place(320, 82, -12, .77)],
  ['a', place(351, 74, -10, .77)],
];

const thickness = (letter: Letter): number => letter === 'V' ? 26 : 22;
/**
 * Takes one layer through the whole word before the next layer begins, so the rims of neighbours
 * merge and cannot cover another letter's gold. The scale in `at` shrinks the strokes too: a tube
 * of 22 at .77 ends up about 17 wide.
 */
const eachLetter = (draw: (letter: Letter) => string): string => NAME.map(([letter, at]) => group(draw(letter), at)).join('');

/** A rim round the whole word; it fills the holes of the round letters. */
const rim = (wider: number, paint: string): string =>
  eachLetter((letter) =>
    ('oea'.includes(letter) ? shape(LETTERS[letter], paint) : '') + wire(LETTERS[letter], paint, thickness(letter) + wider)
  );

function goldTube(ink: Ink, letter: Letter): string {
  const [path, thick] = [LETTERS[letter], thickness(letter)];
  const sheen = wire(path, ink.linear(0, -104, 0, 0, [[0, '#fff', .9], [.5, '#fff7c0', .5], [1, '#fff', .1]]), thick / 2);
  const glint = wire(path, ink.linear(0, -110, 0, -10, [[0, '#fff', .95], [.6, '#fff', .55], [1, '#fff', 0]]), thick * .15);
  // The gold is 3 narrower than the dark tube and lifted by 1.2, so on a level stretch 2.7 of the
  // dark edge shows below and .3 above. Sheen and glint come last, both moved to the upper left.
  return wire(path, '#d9631a', thick) + group(wire(path, ink.linear(0, -104, 0, 0, GOLD), thick - 3), place(0, -1.2)) +
    group(ink.blurred(sheen, 2), place(-1, -3)) + group(glint, place(-thick * .15, -thick * .22));
}

/**
 * Back to front: shadow, white rim, violet rim, letters. White is 12 wider than violet, so 6 of it
 * show on either side. The o takes its rims from its path in LETTERS, but a feather's eye replaces
 * the tube.
 */
const name = (ink: Ink): string =>
  group(faint(ink.blurred(rim(28, '#5a2a80'), 5), .45), place(0, 8)) +
  rim(29, ink.linear(0, 0, 0, 166, ['#ffffff', '#ffffff', '#f2e6ff'])) +
  rim(17, ink.linear(0, 10, 0, 160, ['#9a5cf6', '#6f3fd8', '#4f2bb4'])) +
  eachLetter((letter) => letter === 'o' ? group(featherEye(ink, 0, 0, 0, 2.95), place(27, -33, 6)) : goldTube(ink, letter));

single({ _509: [name, [-5, -2, 446, 170]] });
