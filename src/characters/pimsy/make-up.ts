/** What is put on Pimsy's face for the stage: green lids, rosy lips and a butterfly on each cheek. Places are those of her bodies. */
import { circle, draw, type Outline, type Paint } from '../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { poseSheet } from '../../library/sheets.ts';
import { MOUTH } from './mouths.ts';

/** The middles of her eyes. What is drawn for the one on the picture's right is mirrored for the other. */
export const LIDS = [{ x: -37.3, y: -48.9, mirror: true }, { x: 36.8, y: -48.9 }] as const;
const ARCHES = LIDS.map((lid): Drawn => ({ ...lid, of: 'Eyelid1copy', x: lid.x + 1.4, y: lid.y + 63.2 }));

/** A closed lid from the lashes up to that height, drawn out to a little wing. */
const lid = (high: number): string => `M-22 6Q0 19 23 6Q28 2 ${24 + high * .4} ${-high * .42}C20 ${-high} -15 ${-high * 1.45} -22 6Z`;
const shimmer = (inner: string, outer: string): Paint => ({ linear: [-20, 6, 30, -6], stops: [[0, inner], [.5, inner], [1, outer]] });

export const BUTTERFLIES = [
  { of: 'tatto', x: -55, y: -11, turn: 16 },
  { of: 'tatto', x: 54, y: -11, turn: -16 },
] as const satisfies Drawn[];

define({
  /** The green of a closed lid, deepest at the lashes; and what is seen of it above an open eye. */
  Eyelid1: {
    parts: [{
      of: draw(
        ...[19, 17, 15, 13].map((high) => ({ d: lid(high), fill: shimmer('#5fe8c8', '#9a83f5'), alpha: .26 })),
        ...[8, 5].map((high) => ({ d: lid(high), fill: shimmer('#17c9a6', '#4f8dff'), alpha: .32 })),
        { d: circle(-9, -2, 1) + circle(3, -7, 1.2) + circle(11, 1, .8) + circle(-1, 3, .7), fill: '#fff', alpha: .85 },
      ),
    }],
  },
  Eyelid1copy: picture('Bitmap32', { x: -27.5, y: -38, scale: 1.1 }),
  eyel: { parts: ARCHES },
  /** Seen in passing. */
  eyelcopy: { parts: ARCHES.map((arch) => ({ ...arch, filter: { box: [-32, -42, 64, 50], blur: [8, 8] } })) },

  /** The butterfly lies on its side in its picture. */
  tatto: { frames: 2, ...picture('_327', { scale: .31, turn: 90, centred: true }) },
});

/** Half their width, and how far down their corners, their bow and their lower edge lie. */
interface Lips {
  wide: number;
  corners: number;
  top: number;
  bottom: number;
  /** The line between them, if they are closed. */
  parting?: string;
}

function lips({ wide, corners, top, bottom, parting }: Lips): Outline[] {
  const [rise, belly] = [corners + (top - corners) * .5, corners + (bottom - corners) * .62];
  const half = (side: number): string =>
    `M0 ${top + 1.5}Q${side} ${top} ${side * 3.2} ${top}C${side * wide * .5} ${top} ${side * wide * .75} ${rise} ` +
    `${side * wide} ${corners}` +
    `C${side * wide * .92} ${belly} ${side * wide * .52} ${bottom} 0 ${bottom}`;
  return [
    {
      d: half(-1) + half(1) + `L0 ${bottom}`,
      fill: { linear: [0, top, 0, bottom], stops: [[0, '#e3305f'], [.7, '#ff5c85'], [1, '#ee3d6c']] },
    },
    { d: `M-3.4 ${bottom - 2.6}Q-1 ${bottom - 1.9} 1.4 ${bottom - 2.3}`, stroke: '#fff', width: 1.3, alpha: .75 },
    ...(parting ? [{ d: parting, stroke: '#b01c46', width: 1 }] : []),
  ];
}

const closed = (shape: Lips): Drawn => ({ of: draw(...lips(shape)), x: .9, y: 3.2, scale: [1.2, 1.08] });
/** Round one of her open mouths, whose origin and size are given. */
const around = (frame: number, [y, scale]: readonly [number, number], shape: Lips): Drawn[] => [
  { of: 'Babymouth01_1', frame },
  { of: draw(...lips(shape)), x: .9, y, scale },
];

const SMILING = closed({ wide: 13.2, corners: -3.8, top: -2.6, bottom: 8.8, parting: 'M-13 -3.6Q-7 3 0 3Q7 3 13 -3.6' });
const LAUGHING: Lips = { wide: 20, corners: -9, top: -8.6, bottom: 21.6 };
const ROUND: Lips = { wide: 10.4, corners: 0, top: -10.6, bottom: 14 };

define({
  /** Her mouths with lipstick, frame for frame. */
  paintedMouth: poseSheet(18, {
    [MOUTH.tense]: closed({
      wide: 11,
      corners: 3.4,
      top: -6.4,
      bottom: 6,
      parting: 'M-11.4 3.8Q-7 -1.6 -3.4 -.6Q0 -2.4 3.4 -.6Q7 -1.6 11.4 3.8',
    }),
    [MOUTH.closed]: SMILING,
    [MOUTH.crying]: around(MOUTH.crying, [-2.2, 1.04], { wide: 19, corners: 10, top: -13, bottom: 16 }),
    [MOUTH.scared]: around(MOUTH.scared, [-1.8, 1.24], ROUND),
    [MOUTH.laughing]: around(MOUTH.laughing, [1.3, 1], LAUGHING),
    [MOUTH.open]: around(MOUTH.open, [.3, 1.09], { wide: 15, corners: -4.4, top: -4.2, bottom: 14.4 }),
    [MOUTH.roaring]: around(MOUTH.roaring, [-4.1, .93], LAUGHING),
    [MOUTH.kissing]: [
      { of: 'Babymouth01_1', frame: MOUTH.kissing, x: .4, y: 3.6, scale: [.55, .42] },
      closed({ wide: 8.4, corners: -.6, top: -6.6, bottom: 8.6 }),
    ],
    [MOUTH.round]: around(MOUTH.round, [-2.2, 1], ROUND),
  }),
  /** Follows the lipstick's three strokes. */
  mouthBeingPainted: {
    frames: 64,
    parts: [
      { ...SMILING, alpha: 0, glide: { 20: {}, 63: { alpha: 1, ease: .5 } } },
      { of: 'Babymouth01_1', frame: MOUTH.closed, glide: { 46: {}, 63: { alpha: 0 } } },
    ],
  },
});
