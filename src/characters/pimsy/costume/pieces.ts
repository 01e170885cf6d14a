/** What the peacock costume is made of. Each piece is worn by many bodies, and some lie in the shop as well. */
import { draw, rectangle } from '../../../kit/drawing.ts';
import { landing } from '../../../library/arriving.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { bothHalves } from '../../../library/fitted.ts';
import { radians } from '../../../library/geometry.ts';
import { pad, prop, takeable, untouchable } from '../../../library/props.ts';

/** The picture of a feather eye lies on its side; this stands it up. */
const UPRIGHT = 65.7;

/** A golden feather eye, upright when `turn` is 0. */
export const eyeAt = (x: number, y: number, scale: number, turn = 0): Drawn => ({
  of: '_134',
  x,
  y,
  scale,
  turn: UPRIGHT + turn,
  centred: true,
});

/** The foot of the fan, where the quills meet, and how far from it the eyes sit. */
export const FOOT = [-1.2, 49] as const;
const REACH = 90.3;
const onFan = (turn: number, scale = .393): Drawn => {
  const angle = radians(turn);
  return eyeAt(FOOT[0] + Math.sin(angle) * REACH, FOOT[1] - 4.3 - Math.cos(angle) * REACH, scale, turn);
};
export const FEATHERS: Drawn = { of: 'MORPIS', y: -4.3 };
/** In the dance the fan is spread wider about its foot, since from the front her hair hides much of it. */
export const SPREAD_FAN = { y: 22, scale: 1.95 } as const;

/** Feather eyes down both sides of the dress, buttons in its middle, and eyes along the hem of the skirt. */
export const TRIM = {
  sides: [[18, -1.4], [20.2, 17.8], [23.2, 37]],
  buttons: [7.7, 23.8, 40],
  hem: [[-70, -6.4], [-43, 1.3], [-14.5, 5.4], [14.5, 5.4], [43, 1.3], [70, -6.4]],
} as const;
const DRESS_EYES = TRIM.sides.flatMap(([x, y]) => [eyeAt(-x, y, .325, -5), eyeAt(x, y, .325, 5)]);
const BUTTONS: readonly Drawn[] = TRIM.buttons.map((y) => ({ of: 'but_1', x: .1, y, scale: 1.799 }));
export const TRIMMING: readonly Drawn[] = [...BUTTONS, ...DRESS_EYES];
/** The dress without her in it. */
export const BODICE: readonly Drawn[] = [...TRIMMING, { of: '_284', x: -48.4, y: -42.2, scale: .673 }];
const DRESS: readonly Drawn[] = [...BODICE, { of: '_285', x: -35, y: -63.4, scale: .672 }];
const HEM_EYES = TRIM.hem.map(([x, y]) => eyeAt(x, y, .517, -x * .22));
const TULLE: Drawn = { of: 'skirtTulle', y: -155.1 };
/** How much lower the skirt stands than the dress, in the dress's own measure. */
const LOWER = 95.7;
const lowered = (part: Drawn): Drawn => ({ ...part, y: (part.y ?? 0) + LOWER });

/** What their pictures show, from her mouth. The halves overlap a little, so that no seam opens. */
export const HALF_BAND = [-3, -228, 130, 152] as const;
export const HALF_SKIRT = [-2, 105, 94, 83] as const;

/** Satin with a golden piping. It is no picture, so that it stays sharp in the close-up. */
const SASH = draw(
  { d: 'M-41 118Q0 127 41 118Q0 131 -41 118Z', fill: '#1f3fa8', alpha: .3 },
  {
    d: 'M-37 107.5Q0 115 37 107.5Q40.5 111 40.5 117.5Q0 127 -40.5 117.5Q-40.5 111 -37 107.5Z',
    fill: { linear: [-41, 0, 41, 0], stops: [[0, '#4a35bd'], [.3, '#8a63f5'], [.5, '#b193ff'], [.7, '#8a63f5'], [1, '#4a35bd']] },
  },
  { d: 'M-37 108Q0 115.5 37 108M-40 117.3Q0 126.6 40 117.3', stroke: '#ffd257', width: 1.1 },
);

define({
  /** These three as she wears them, from her mouth. */
  skirtTulle: { parts: [{ of: SASH }, ...bothHalves('_266', HALF_SKIRT)] },
  bandBehind: { parts: bothHalves('_126', HALF_BAND) },
  hairBand: { parts: [eyeAt(0, -188, .743), { of: 'bandBehind' }] },

  MORPIS: picture('hfttt', { x: -112.7, y: -68.9, scale: .771 }),
  earrings: picture('fhrfh', { x: -18.9, y: -36.2, scale: [.369, .502] }),
  but_1: picture('_247', { x: -2.6, y: -2.8, scale: .197 }),

  swimdress01copy2: { parts: DRESS },
  /** From behind. */
  swimdress01copy: { parts: [{ of: '_284', x: -46.8, y: -41.4, scale: .669 }, { of: '_285', x: -35.4, y: -63, scale: .675 }] },
  tulle1: { parts: [...HEM_EYES, TULLE] },
  sleepingdresspatricNECK: { parts: [...HEM_EYES.map(lowered), lowered(TULLE), ...DRESS] },

  PEFAN: { parts: [...[-80, -64, -48, 48, 64, 80].map((turn) => onFan(turn)), FEATHERS] },
  PECOCKP: { parts: [eyeAt(-1.2, -.1, .891), { of: '_369_1', x: -4.4, y: 20.5, scale: .45 }] },
  earrings1: { parts: [{ of: 'earrings', x: 15.1, y: -1.4 }, { of: 'earrings', x: -22.3, y: -.3 }] },
  tatto2: { parts: [{ of: 'tatto', x: 45.7, y: 2.8 }, { of: 'tatto', x: -45.6, y: 2.5 }] },
});

/** To be taken: in the shop, from the dressing table. */
define({
  /** The hair band, in the shop and on her head. */
  TUTU: prop({
    shown: [{ of: 'hairBand', x: -2.2, y: 142.5, scale: .64 }],
    pad: [-94, -4, 184, 104],
  }),
  /** Far wider than it looks: it is small, and in the shop two more lie beside it that are as good to a child. */
  bracelet: prop({ shown: [{ of: 'dfgd', x: -41.1, y: -42.5, scale: .895 }], pad: [-108, -60, 216, 118] }),
  PEFANcopy3: prop({ shown: [{ of: 'PEFAN', x: 23.8, y: 20.8, scale: .941, turn: 2.2 }] }),
  /** Its level decides whether it takes presses: on most bodies it is only worn. */
  neckless: {
    frames: 2,
    scripts: { 0: (me) => me.stop(), 1: (me) => me.stop() },
    parts: [
      { of: draw({ d: rectangle(-42, -29, 88, 70), fill: 'rgba(0,0,0,0.004)' }) },
      { of: 'fghjh', x: -42.4, y: -29.4, scale: [.484, .625], on: 0 },
    ],
  },
  /** The feathers of the shop, and the fan that is made of them. */
  PEFANcopy2: {
    frames: 5,
    labels: { blank: 4 },
    scripts: { 0: takeable, 1: untouchable },
    parts: [
      { ...pad(-113, -73, 218, 122), on: [0, 3] },
      { of: 'feathersOnFan', on: 2 },
      { ...FEATHERS, on: [[0, 0], [2, 2]] },
      { ...FEATHERS, x: 42.4, y: .3, on: 3 },
      { of: 'Bitmap5', x: -97.6, y: -52.1, on: [[0, 0], [2, 2]] },
      { of: draw({ d: 'M-92 38A91 88 0 0 1 90 38Q0 54 -92 38Z', fill: 'rgba(60,30,90,0.22)' }), x: 41.7, y: 6, on: 3 },
    ],
  },
  feathersOnFan: landing([-80, -48, -16, 16, 48, 80].map((turn) => onFan(turn, .72))),
});
