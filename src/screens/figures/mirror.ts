/** Pimsy on the title screen: she holds up a hand mirror, puts on lipstick, and is so pleased that she laughs. */
import { arm, GLANCE, MAKING_UP, type Places, reaching, strokes } from '../../characters/pimsy/costume/lipstick.ts';
import { type Act, act, type Figure } from '../../characters/figure.ts';
import { sounds } from '../../controller/state.ts';
import { outline } from '../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { playSound, stopSound } from '../../shell/sounds.ts';

const SHOULDER = [36.3, 36.4] as const;
const FIGURE = {
  ...MAKING_UP,
  parts: {
    ...MAKING_UP.parts,
    grip: { of: 'c_fingerabcd', frame: 22, x: 86.8, y: 46.8, turn: 127.2, pivot: [6.3, -14.2] },
    mirror: { of: 'pimsymirrorabcd', x: 91.1, y: 2.1, turn: 22.9 },
    raised: { of: 'handabcd', x: 51.4, y: 82.2, turn: -129.2, pivot: [-.1, -26.6] },
    armRaised: { of: 'Babyabcv', ...arm(SHOULDER, [51.4, 82.2]) },
  },
} satisfies Figure<string>;
type Part = keyof typeof FIGURE.parts;

/** Mirror and arm come along when she turns to it. */
const WITH_MIRROR: Places = {
  grip: { x: 92.1, y: 49.9 },
  mirror: { x: 96.4, y: 5.2 },
  raised: { x: 56.7, y: 85.3, turn: -129.3 },
  armRaised: arm([41.6, 39.5], [56.7, 85.3]),
};
const LAUGHING: Places = {
  face: { x: -4.7, y: -84, scale: [.966, .98], skew: [-2.7, -2.7] },
  eyes: { x: .7, y: -59.4, scale: [1.387, 1.4], skew: [-2.7, -2.7] },
  mouth: { x: -3, y: -6, scale: [.97, .98], skew: [-2.7, -2.7] },
  ...reaching([-34.9, 28.7], [-68, 70.9], { x: -31.1, y: 45.3, scale: [1, 1.17], skew: [-151.6, 28.9] }),
  armRaised: arm([36.3, 34.9], [51.4, 81]),
  grip: { x: 86.8, y: 45.5, scale: [1.01, 1], turn: 127.3 },
  mirror: { x: 91.1, y: .3, scale: [1, 1.01], turn: 23 },
  dress: { x: -.1, y: 63.2, scale: [.99, 1] },
  skirt: { x: 0, y: 154.8, scale: [1, 1.01] },
};
const MERRY = 84;
const LAST = 144;

/** The hand with the mirror is never quite still while she laughs. */
function laugh(wobble: readonly (readonly [x: number, y: number, turn: number])[]): Record<number, { to: Places } | 'rest'> {
  const beats = wobble.flatMap(([x, y, turn], i) =>
    [
      [MERRY + 5 + 10 * i, { to: { ...LAUGHING, raised: { x: 51.4 + x, y: 82.2 + y, turn: -129.2 + turn } } }],
      [MERRY + 10 + 10 * i, 'rest'],
    ] as const
  );
  return Object.fromEntries([[MERRY, 'rest'], ...beats]);
}

const LAYERS = [
  'mirror',
  'lipstick',
  'forearm',
  'raised',
  'eyes',
  'mouth',
  'face',
  'skirt',
  'dress',
  'arm',
  'armRaised',
  'legs',
] as const satisfies readonly Part[];

const story = (layers: Act<Part>['layers'], away: Places, wobble: Parameters<typeof laugh>[0], rest?: Act<Part>['rest']) =>
  act(FIGURE, {
    frames: LAST + 1,
    layers,
    rest,
    poses: { ...strokes(away), ...laugh(wobble) },
    looks: { ...GLANCE, mouth: { [MERRY]: { of: 'paintedMouth', frame: 7 } } },
  });

/** In the glass only this much of her mirror image is seen. */
const GLASS = { of: outline('M-16 0A16 34.5 0 1 1 16 0A16 34.5 0 1 1 -16 0Z'), x: 96.9, y: -17, turn: 22.9 };
const REFLECTION: Drawn = {
  of: 'bodyBabynormalapplylipstickcopy2',
  x: 101.2,
  y: -10.7,
  scale: .376,
  mirror: true,
  pivot: [0, -.1],
  follow: 0,
  once: true,
  mask: { ...GLASS, glide: { 10: { x: 102.3, y: -13.7 }, 71: { x: 102.3, y: -13.7 }, 79: 'rest' } },
};

define({
  Babyabcv: picture('Babyhand01copyl3_1'),
  c_fingerabcd: { frames: 26, ...picture('_508', { x: -10.8, y: -15.7, scale: .449 }) },
  pimsymirrorabcd: picture('_507', { x: -22.8, y: -58.6, scale: .67 }),

  bodyBabynormalapplylipstickcopy: {
    ...story(['grip', REFLECTION, ...LAYERS, 'thighRight', 'thighLeft', { of: '_32', x: -66.3, y: 208, scale: .683 }], WITH_MIRROR, [
      [.6, -1, .8],
      [-.5, -.6, -1.2],
      [1, -1.2, .3],
      [-.9, -.4, 1.5],
      [.3, -1.1, -.7],
      [.8, -.7, .5],
    ]),
    scripts: {
      0: () => stopSound(sounds.laughSND),
      [MERRY]: () => void (sounds.laughSND = playSound('LaughSound')),
      [LAST](me) {
        stopSound(sounds.laughSND);
        me.gotoAndPlay(1);
      },
    },
  },
  /** What the mirror shows. */
  bodyBabynormalapplylipstickcopy2: story(
    ['grip', ...LAYERS],
    { ...WITH_MIRROR, raised: { x: 61.5, y: 88.2, turn: -135.2 } },
    Array.from({ length: 6 }, () => [4.8, 1.9, -6] as const),
    { raised: { x: 56.2, y: 85.1, turn: -135.2, pivot: [.1, -26.6] } },
  ),
});
