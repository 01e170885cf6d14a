/** The shopping bag: on its stool, where it fills up, and full on the cash desk. */
import { eyeAt } from '../../characters/pimsy/costume/pieces.ts';
import type { Clip } from '../../kit/clip.ts';
import type { Part } from '../../kit/definition.ts';
import { define, type Drawn } from '../../library/define.ts';
import { radians } from '../../library/geometry.ts';

type Named = Drawn & { name: string };

/** What is bought, front first: each thing has its place in the bag. */
const GOODS = [
  { name: 'earring1', of: 'earringsbox', x: -42, y: -37, scale: .82, turn: -9 },
  { name: 'braclet1', of: 'braceletbox', x: 12, y: -37, scale: .92, turn: 8 },
  { name: 'necklase1', of: 'necklessbox', x: -15, y: -41, scale: .78 },
  { name: 'tulle1', of: 'greenpapercopy', frame: 0, x: -41, y: -58, scale: .5, turn: -14 },
  { name: 'top1', of: 'bluedress', x: -7, y: -44, scale: 1.25, turn: 5 },
  { name: 'band1', of: 'TUTU', frame: 0, x: -14, y: -74, scale: .36 },
  { name: 'feather1', of: 'PEFANcopy4', frame: 0, x: -14, y: -66, scale: .6 },
] as const satisfies readonly Named[];
type Slot = (typeof GOODS)[number]['name'];

const HANDLE: Drawn = { of: '_129', x: -40, y: -88, scale: [.8, .75] };
const FRONT: Drawn = { of: 'ASDRERETY', x: -66, y: -42, scale: [.8, .75] };
const BACK: Drawn = { of: '_135', x: -83, y: -72, scale: [.8, .75] };

/** The bag with all that was bought, for whoever carries it or thinks of it. */
export const fullBag: readonly Drawn[] = [HANDLE, FRONT, ...GOODS, BACK];

const shadow = (frames: Part['on']): Drawn => ({ of: 'Bitmap3', x: -84, y: 43, on: frames });

define({
  shopingbag: {
    frames: 4,
    scripts: {
      0(me: Clip & Record<Slot, Clip>) {
        me.stop();
        for (const { name } of GOODS) me[name].visible = false;
      },
    },
    parts: [
      { ...HANDLE, on: [[0, 1], [3, 3]] },
      { ...FRONT, on: [[0, 1], [3, 3]] },
      ...GOODS.map((part) => ({ ...part, on: [0, 1] as const })),
      { ...BACK, on: [[0, 1], [3, 3]] },
      shadow([[0, 1], [3, 3]]),
    ],
  },
  shopingbagcopy2: {
    frames: 2,
    scripts: { 0: (me) => me.stop() },
    parts: [...fullBag.map((part) => ({ ...part, on: 0 })), shadow(0)],
  },
  /** In the mother's hand, with pictures of its own for front and back. Tulle and feathers lie at the bottom. */
  shopingbagcopy: {
    parts: [
      HANDLE,
      { ...FRONT, of: '_123', scale: [.721, .67] },
      ...GOODS.filter(({ name }) => name !== 'tulle1' && name !== 'feather1'),
      { ...BACK, of: '_130', scale: [.73, .63] },
    ],
  },
  /** The feathers as they are bought; frame 1 has the first golden eyes on it. */
  PEFANcopy4: {
    frames: 2,
    scripts: { 0: (me) => me.stop() },
    parts: [
      ...[-64, -32, 0, 32, 64].map((turn): Drawn => ({
        ...eyeAt(Math.sin(radians(turn)) * 86, 47 - Math.cos(radians(turn)) * 86, .4, turn),
        on: 1,
      })),
      { of: 'MORPIS' },
    ],
  },
});
