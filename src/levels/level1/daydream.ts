/** What Pimsy dreams of before the television: herself as a peacock. */
import { HANDS_AND_HEAD } from '../../characters/pimsy/costume/bodies.ts';
import { costumeBody, stand } from '../../characters/pimsy/costume/figure.ts';
import { eyeAt, TRIM } from '../../characters/pimsy/costume/pieces.ts';
import { MOUTH } from '../../characters/pimsy/mouths.ts';
import { circle, draw } from '../../kit/drawing.ts';
import { appearing } from '../../library/arriving.ts';
import { define, type Drawn } from '../../library/define.ts';
import { place, within } from '../../library/places.ts';

/** In her dream the skirt is all loose strips, which flare out from the waist, the middle ones in front. */
const STRIPS = Array.from({ length: 15 }, (_, strip): Drawn => {
  // Counts outwards from the middle, left and right in turn: strips 0, 1, 2, 3 give 0, -1, 1, -2,
  // and the last two -7 and 7. As the front comes first in a list, the middle strip covers its
  // neighbours.
  const out = (strip % 2 ? -1 : 1) * Math.ceil(strip / 2);
  // The leftmost strip, with `out` at -7, lands at x -33.6 and y 110.2, with scale 1.2 and a turn
  // of 45.5 degrees, which swings its lower end outwards.
  return { of: 'TULLE', x: out * 4.8, y: 113 - Math.abs(out) * .4, scale: 1.34 - Math.abs(out) * .02, turn: out * -6.5 };
});
/**
 * The trim's own hem points, stretched downwards to the edge of this longer skirt: y 5 becomes
 * 168. Feathers further from the middle lean further out.
 */
const HEM = TRIM.hem.map(([x, y]): Drawn => ({ of: 'PECOCKPcopy', x, y: 160 + y * 1.6, scale: .6, turn: -x * .4 }));

const PROUD = stand({ left: [16, 50], right: [16, 50] });
/**
 * Names of body parts and loose pieces share one list, front first: the feathers lie on the
 * strips, and the strips hide the top of the legs.
 */
const peacock = costumeBody({
  layers: [...HANDS_AND_HEAD, ...HEM, ...STRIPS, 'dress', 'armLeft', 'armRight', 'legs'],
  rest: { ...PROUD, eyes: { frame: 0 }, mouth: { frame: MOUTH.laughing } },
});

/**
 * The filter box reaches at least 5 units beyond the circle on each side, which leaves the blur
 * room to fade out.
 */
const blush = (x: number): Drawn => ({ of: 'chickglow', x, y: -30, scale: .67, filter: { box: [-12, -12, 24, 24], blur: [15, 15] } });
const CLOUD: Drawn = { of: '_29', x: -243.4, y: -114 };

/**
 * Four barbs a side, each a closed shape from the root at 0 22 to its tip and back. For side 1 and
 * tip 30 14 this gives M0 22Q24 30 30 14Q8 16 0 22Z. They are joined into one path, so that the
 * translucent colour is not laid on twice where barbs overlap near the root.
 */
const BARBS = [-1, 1].flatMap((side) =>
  [[30, 14], [31, 2], [27, -10], [19, -20]].map(([x, y]) =>
    `M0 22Q${side * x! * .8} ${y! + 16} ${side * x!} ${y}Q${side * 8} ${y! + 2} 0 22Z`
  )
);

define({
  /** The dream grows into view. */
  h3copy2: {
    frames: 15,
    parts: [appearing(place('h4copy', 2.8, 34.2, .478), [0, 14], { x: -30, y: -1.3, pivot: [-.4, .3], scale: 1 })],
  },
  h4copy: {
    parts: [
      blush(-129),
      blush(-92),
      ...(peacock.parts as Drawn[]).map((part) => within({ x: -110, y: -25, scale: .31 }, part)),
      { of: 'PEFAN', x: -109, y: -25, scale: .78 },
      CLOUD,
    ],
  },
  chickglow: { parts: [{ of: draw({ d: circle(1.8, -.9, 5.2), fill: 'rgba(255,110,150,0.3)' }) }] },
  /** One strip of tulle, hanging from its gathered band. */
  TULLE: {
    parts: [{
      of: draw(
        {
          d: 'M-4 0H4L13 47Q9 53 4 49Q0 55-4 49Q-9 53-13 47Z',
          fill: {
            linear: [0, 0, 0, 52],
            stops: [[0, 'rgba(127,220,255,0.85)'], [.6, 'rgba(63,140,250,0.75)'], [1, 'rgba(90,63,214,0.7)']],
          },
          stroke: 'rgba(255,255,255,0.5)',
          width: .8,
        },
        { d: 'M-4.6-2.6H4.6V3.4H-4.6Z', fill: '#6B50E8' },
      ),
    }],
  },
  /** A feather's eye on its barbs. */
  PECOCKPcopy: { parts: [eyeAt(0, 0, .8), { of: draw({ d: BARBS.join(''), fill: 'rgba(140,235,240,0.7)' }) }] },
});
