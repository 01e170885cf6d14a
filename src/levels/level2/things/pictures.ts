/** A thing as a bubble shows it and as it is carried: the very picture of the thing on the table, so that a child knows it again. */
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { ClipName, SymbolName } from '../../../library/names.ts';
import { within } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { step2 } from '../cast.ts';
import { FINISHED_SKIRT } from './clothes.ts';
import { pairOfScissors } from './scissors.ts';
import { milkBottle, shadow } from './supplies.ts';

/** The picture at the size that fills a bubble, the clips that show it there, and the carried one with its share of that size. */
type Row = readonly [
  picture: { of: SymbolName; scale: number; turn?: number },
  inBubbles: readonly ClipName[],
  carried?: readonly [ClipName, number],
];

const THINGS = {
  ball: [{ of: '_249', scale: .72 }, ['Symbol151'], ['Symbol83', .75]],
  tulle: [{ of: '_260', scale: .66, turn: -82 }, ['Symbol168'], ['Symbol89', .9]],
  elastic: [{ of: '_262', scale: .78 }, ['Symbol169']],
  goldLiner: [{ of: '_205', scale: .68 }, ['Symbol152'], ['Symbol131', .68]],
  turquoiseLiner: [{ of: '_211', scale: .68 }, ['Symbol153'], ['Symbol132', .68]],
  blueLiner: [{ of: '_215', scale: .68 }, ['Symbol154'], ['Symbol133', .68]],
  goldDrop: [{ of: '_208', scale: 1.1 }, ['Symbol155'], ['Symbol134', .65]],
  blueDrop: [{ of: '_217', scale: .9 }, ['Symbol156'], ['Symbol135', .6]],
  turquoiseDrop: [{ of: '_213', scale: 1.05 }, ['Symbol157'], ['Symbol136', .62]],
  glue: [{ of: '_200', scale: .5, turn: 24 }, ['Symbol158', 'Symbol170'], ['Symbol137', .95]],
  eye: [{ of: '_221', scale: 1.25 }, ['Symbol159', 'Symbol160'], ['Symbol138', .68]],
  paper: [{ of: '_261', scale: .45 }, ['Symbol161'], ['Symbol139', .85]],
  feather: [{ of: 'Untitled1', scale: .43 }, ['Symbol162'], ['Symbol140', .9]],
  stapler: [{ of: '_195', scale: .43 }, ['Symbol171'], ['Symbol141', .72]],
  script: [{ of: '_264', scale: 1.3 }, ['Symbol164'], ['Symbol146', .85]],
  top: [{ of: '_246', scale: .56 }, ['Symbol167', 'Symbol175'], ['Symbol148', 1]],
  telephone: [{ of: '_44', scale: 1 }, ['Symbol172']],
  turningToSkirt: [{ of: '_191', scale: .66 }, ['Symbol173']],
} as const satisfies Record<string, Row>;

for (const [{ of, ...place }, inBubbles, carried] of Object.values<Row>(THINGS)) {
  const shown = (share: number) => picture(of, { ...place, centred: true, scale: place.scale * share });
  for (const name of inBubbles) define({ [name]: shown(1) });
  if (carried) define({ [carried[0]]: shown(carried[1]) });
}

/** Two rows of three, as they stand in the basket. */
const sixFeathers = (scale: number) => ({
  parts: [1, -1].flatMap((row) =>
    [0, -1, 1].map((column): Drawn => ({ of: 'PECOCKPcopy2', x: column * 56 * scale, y: (row * 23 - 3) * scale, scale, turn: column * 14 }))
  ),
});

const threeButtons = (scale: number) => ({
  parts: [[0, -26], [-30, 24], [30, 24]].flatMap(([x, y]): Drawn[] => [
    { of: 'serre', centred: true, x: x! * scale, y: y! * scale, scale },
    shadow((x! + 3) * scale, (y! + 18) * scale, 62 * scale, 28 * scale),
  ]),
});

const CURL = 'M-62 8C-42 -20 -18 -14 0 0S42 20 62 -8';

define({
  cutElastic: {
    parts: [{
      of: draw(
        { d: CURL, stroke: '#8f80c4', width: 10.4 },
        { d: CURL, stroke: '#fff', width: 6.8 },
        { d: CURL, stroke: '#d9d0ee', width: 1 },
      ),
    }],
  },
  /** The elastic is carried twice: the roll, and then the piece cut from it. */
  Symbol130: {
    ...poseSheet(2, [{ of: 'Symbol169', scale: .75 }, { of: 'cutElastic', scale: [.45, .55] }]),
    scripts: { 0: (me) => me.gotoAndStop(step2().mhint.hint.currentLabel === 'h_cuteband' ? 1 : 0) },
  },
  Symbol190: { parts: pairOfScissors(22, { x: 2, turn: 84, scale: .48 }) },
  Symbol70: { parts: pairOfScissors(18, { x: 2, turn: 92, scale: .47 }) },
  Symbol125: { parts: pairOfScissors(22, { turn: 84, scale: .42 }) },
  Symbol163: { parts: milkBottle(.78) },
  Symbol144: { parts: milkBottle(.86) },
  Symbol123: sixFeathers(.64),
  Symbol122: sixFeathers(.6),
  Symbol128: sixFeathers(.52),
  Symbol145: picture('Symbol128'),
  Symbol177: threeButtons(.66),
  Symbol176: threeButtons(.42),
  /** The telephone rings on while it is carried. */
  Symbol142: { parts: [{ of: 'doorball110', scale: .42 }, { of: '_44', centred: true, scale: .72 }] },
  Symbol143: { parts: FINISHED_SKIRT.map((part) => within({ scale: .62 }, part)) },
  Symbol174: picture('MORPIS', { x: 2, y: 4, scale: .6 }),
});
