/** What Pimsy asks for in level 3, as pictures in her bubble. */
import { actHint_step3 } from '../../controller/hints.ts';
import { circle, draw, type Outline } from '../../kit/drawing.ts';
import { bubble, cutBelow, GROWTH, hintSheet, inBubble, type Message } from '../../library/bubbles.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { ClipName, SymbolName } from '../../library/names.ts';
import { place } from '../../library/places.ts';
import type { Level3Labels } from './cast.ts';

/**
 * Builds the sheet of pictures for Pimsy's bubble, one message for each hint label. Small helpers
 * turn a label and a drawing into a message: plain, centred, as a portrait, on the rug or with a
 * sign beside it. `hintSheet` gathers the messages into `hintstep3a`, and `bubble` wraps that
 * sheet in `hintstep3`, the clip that grows into view. The labels are those of the level's hints,
 * so a misspelt one does not compile.
 */
type Label = Level3Labels['hint'];

// These bring drawings from elsewhere to the bubble's size. `doorhint` holds the cupboard on frame
// 0, where its door is closed.
define({
  Symbol179: picture('emptyplates', { scale: 1.25 }),
  Symbol99: picture('Symbol109', { y: -22, scale: .47 }),
  Symbol100: picture('Greeneyeshcopy', { frame: 0, x: 3, scale: 1.25, turn: 30 }),
  Symbol101: picture('Symbol189', { scale: 1.15 }),
  Symbol102: picture('Symbol110', { scale: 1.1 }),
  doorhint: { parts: [place('cubboard', 0, 0, 1.1, { frame: 0 }), place('Symbol229', 18.6, .1)] },
});

/**
 * `more` is spread last, so it can override the scale as well as add a position, a turn or a
 * frame.
 */
const thing = (label: Label, of: SymbolName, scale: number, more: Partial<Drawn> = {}): Message<Label> => ({
  label,
  shows: [inBubble({ of, scale, ...more })],
});
/**
 * For drawings whose origin is not in their middle: they are centred first, so that the scale and
 * turn given here do not push them aside.
 */
const pictured = (label: Label, of: SymbolName, scale: number, more: Partial<Drawn> = {}) =>
  thing(label, of, scale, { centred: true, ...more });
/** She looks out of the bubble. Where it is turned round, so is she, and she is seen as she is drawn. */
const portrait = (label: Label, of: ClipName, more: Partial<Drawn> = {}) => thing(label, of, .31, { y: 4, mask: cutBelow(32), ...more });
const TURNED = { mirror: true } as const;

/** Milk would vanish on the white. */
const BEHIND_MILK = inBubble({ of: draw({ d: circle(0, 0, 47), fill: '#9FD4FA' }) });

/** The high chair with her breakfast on it. */
const LAID_TABLE = [
  inBubble({ of: 'emptyplates', x: 10, y: -2, scale: .56 }),
  inBubble({ of: 'Boymainonchair', frame: 0, x: -1, y: -7, scale: .58, mirror: true, mask: cutBelow(32) }),
];

/** Her face alone would not tell these two wishes apart. */
const AT_HER_BOWL = [
  inBubble({ of: '_361_1', centred: true, x: -40, y: 2, scale: .25 }),
  inBubble({ of: 'pimsyhintmaskoldd', x: 30, y: 2, scale: .31, mask: cutBelow(32), ...TURNED }),
];
/**
 * The figure comes first and so stands in front of the rug. The rug is a circle of radius 62
 * squashed to .26 of its height, which makes an oval about 16 high either side of its middle.
 */
const onTheRug = (of: ClipName, more: Partial<Drawn> = {}): Drawn[] => [
  inBubble({ of, y: -24, scale: .2, ...more }),
  inBubble({
    of: draw({ d: circle(0, 0, 62), fill: '#8FD8C6' }, { d: circle(0, 0, 48), stroke: '#fff', width: 5 }),
    y: 17,
    scale: [1, .26],
  }),
];

/** A sign beside her portrait tells what she wants to do. */
const withSign = ({ shows = [], ...message }: Message<Label>, sign: Drawn): Message<Label> => ({
  ...message,
  shows: [inBubble(sign), ...shows],
});
const SIGN_PINK = '#F2569A';
/**
 * The arc starts at the left, dips under the portrait to y 26 and ends at (60, 6), where the
 * filled triangle gives it an arrowhead that points up.
 */
const TURN_ROUND: Drawn = {
  of: draw(
    { d: 'M-44 -6C-76 4 -58 26 0 26C34 26 54 18 60 6', stroke: SIGN_PINK, width: 7 },
    { d: 'M62 -12L73 10L48 6Z', fill: SIGN_PINK, stroke: SIGN_PINK, width: 3 },
  ),
  y: -2,
};
/**
 * The stem starts 5.5 right of the head's middle, inside its radius of 7.5, so that the two join
 * without a gap. For the note at (-64, 2) it rises from (-58.5, 2) to y -25, and the flag falls
 * from there to (-47.5, -15).
 */
const note = (x: number, y: number, fill: string): Outline[] => [
  { d: circle(x, y, 7.5), fill },
  { d: `M${x + 5.5} ${y}v-27q3 8 11 10`, stroke: fill, width: 4 },
];
/**
 * One note on either side, which leaves the middle to her face.
 */
const MUSIC: Drawn = { of: draw(...note(-64, 2, SIGN_PINK), ...note(55, -6, '#7247DD')) };
/**
 * Frame 1 is the brush with green on it, as it is dabbed in the palette. `Symbol100` shows frame
 * 0, for the hint that asks for the brush before that.
 */
const GREEN_BRUSH: Drawn = { of: 'Greeneyeshcopy', frame: 1, x: 52, y: -6, scale: .95, turn: -40 };

define({
  hintstep3: bubble('hintstep3a', { ...GROWTH, to: { x: -164.2, y: -161.5, scale: 1.25, alpha: 1 } }, actHint_step3),
  hintstep3a: hintSheet<Label>([
    { label: 'blank' },
    pictured('h_script', '_243', .61, { turn: -6 }),
    { label: 'h_askchair', shows: LAID_TABLE },
    thing('h_tray', 'Symbol179', 1),
    pictured('h_egg', '_361_1', .4),
    { label: 'h_milk', shows: [inBubble({ of: 'waterglass_01copy', scale: 1.8 }), BEHIND_MILK] },
    { label: 'h_askfloor', shows: onTheRug('pimsyhintmaskoldd', TURNED) },
    { label: 'h_askeat', shows: AT_HER_BOWL },
    thing('h_dress', 'Symbol99', 1),
    pictured('h_makeupchair', '_362_', .85),
    thing('h_opendoor', 'doorhint', .4, { x: -7 }),
    thing('h_dryer', 'wholeDryer', .44, { turn: -8 }),
    pictured('h_comb', '_317_', .68, { turn: -16 }),
    portrait('h_clickpimsy', 'pimsyhintmaskcopy', TURNED),
    withSign(portrait('h_pimsy', 'pimsyhintmaskflip'), GREEN_BRUSH),
    { label: 'h_askfloor1', shows: onTheRug('pimsyhintmaskcopy4') },
    withSign(portrait('h_turnpimsy', 'pimsyhintmaskcopy5', TURNED), TURN_ROUND),
    withSign(portrait('h_askdance', 'pimsyhintmask'), MUSIC),
    withSign(portrait('h_turnpimsy1', 'pimsyhintmasktuen'), TURN_ROUND),
    pictured('h_lipstick', '_365_', .85, { turn: 18 }),
    thing('h_brush', 'Symbol100', 1),
    thing('h_earring', 'earrings1', 1.3, { x: 4 }),
    thing('h_necklase', 'neckless', 1.2, { frame: 0, y: -22 }),
    thing('h_braclet', 'bracelet', .9, { frame: 0 }),
    thing('h_tatto', 'Symbol101', 1),
    portrait('h_removetatto', 'pimsyhintmaskcopy2'),
    pictured('h_bow', '_358', .58, { y: -12 }),
    thing('h_band', 'hairBand', .47, { y: 52 }),
    thing('h_fan', 'PEFAN', .62, { y: -12 }),
    thing('h_shoe', 'Symbol102', 1),
  ], { x: -94.9, y: -75.4, scale: .665 }),
});
