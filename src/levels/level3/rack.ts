/** The clothes rack: the costume and its shoes, then the bathrobe that Pimsy has taken off. */
import { type ClipPart, define, type Drawn, picture } from '../../library/define.ts';
import { place } from '../../library/places.ts';
import { pad, takeable, untouchable } from '../../library/props.ts';

const stand: ClipPart[] = [
  { of: 'Dresshanger1', x: 37.6, y: 1, shadow: { colour: 'rgba(90,40,60,0.5)', x: 1, y: 1, blur: 3 } },
  { of: '_167', x: 1.4, y: 98, scale: .285 },
];
const shoes: ClipPart[] = [place('Symbol110', 40, 108, .5)];
/** It hangs a little outward from the shoulder, each piece under the one before. */
const sleeve = (side: -1 | 1): Drawn[] =>
  ([['_281', 21.5, -140], ['_280', 24.5, -64], ['_279', 34, 0]] as const).map(([of, ...pivot]) =>
    place(of, 37.6 + side * 17, 19, .28, { pivot, turn: side * -11, ...(side < 0 && { mirror: true }) })
  );
const robe: ClipPart[] = [{ of: '_278', x: 9.3, y: 15, scale: .36 }, ...sleeve(-1), ...sleeve(1)];

define({
  Symbol103: { parts: [place('Symbol109', 37.6, 36, .42), ...shoes, ...stand] },
  Dresshanger1: picture('_347', { scale: .42, pivot: [75, 0] }),
  Symbol104: { parts: [...shoes, ...robe, ...stand] },
  Symbol105: { parts: [...robe, ...stand] },
  Symbol106: { parts: [...shoes, ...stand] },
  ST: {
    frames: 5,
    // Only the dress that is offered can be taken.
    scripts: { 0: untouchable, 1: takeable, 2: untouchable, 3: untouchable, 4: untouchable },
    parts: [
      { ...pad(-42, -68, 84, 125), on: 1 },
      { of: 'Symbol103', pivot: [37.6, 66.7], on: [0, 1] },
      { of: 'Symbol106', pivot: [37.6, 66.7], on: 2 },
      { of: 'Symbol104', pivot: [37.6, 66.7], on: 3 },
      { of: 'Symbol105', pivot: [37.6, 66.7], on: 4 },
    ],
  },
});
