/** The costumes that Pimsy tries on in the shop: the elephant is Akito's, the lion Jake's. */
import '../../src/levels/level1/pimsy-shop/index.ts';
import { akito, elephantTrunk, GREY, hoodRing, jake, lionParts } from '../friends/friends.ts';
import { nose } from '../kit/body.ts';
import { cut, select, single, type Draw } from '../kit/cut.ts';
import { faceFront, plate } from '../kit/heads.ts';
import { flip, group, type Cloth, type Ink, smooth, symmetric } from '../kit/ink.ts';
import { placed } from '../kit/placed.ts';
import { ARM, barefoot } from './front.ts';
import { handIn, limb } from './limbs.ts';
import { hairFront, sk } from './plain.ts';

const ELEPHANT = 'bodyBabyelecosnormal';
const LION = 'bodyBabylioncos';

/** The opening of her hoods, and whatever lies in it. */
const OPENING = [...hoodRing, ...flip(hoodRing).reverse().filter(([x]) => x !== 0)];
const inHood = (ink: Ink, inner: string): string => ink.inside(smooth(OPENING.map(([x, y]) => [x * 1.04, y * 1.05])), inner);

/** A hood as the boys wear it, held straight, a little smaller, and open. Parts that lie behind it may be smaller still. */
function hood(ink: Ink, figure: Draw, tilt: number, size: string, behind: readonly string[] = [], sizeBehind = ''): string {
  const drawn = figure(ink);
  const piece = (parts: readonly string[], scaled: string): string => group(group(select(drawn, parts), `rotate(${tilt} 0 26)`), scaled);
  const open = smooth(OPENING.map(([x, y]): [number, number] => [x * .97, y * .94 + 3]).reverse());
  return ink.inside(`M-220 -260H220V160H-220Z${open}`, (behind.length ? piece(behind, sizeBehind) : '') + piece(['hood-ear-left', 'hood-ear-right', 'hood'], size));
}

/** Her face with the fringe that looks out of the hood. */
function face(ink: Ink): string {
  const { mass, front } = hairFront(ink);
  const fringe = 'translate(0 11)';
  return inHood(ink, group(plate(ink, sk, symmetric(faceFront)), 'translate(0 4)') +
    `<path d="${mass}" transform="translate(0 17)" fill="${sk.deep}" opacity=".4" filter="${ink.blur(4)}"/>` + group(front, fringe) + nose(ink, sk, 0, -21));
}

/** Sleeves for the arm on the picture's left, as round as her arms. */
function sleeves(ink: Ink, { hi, a, b, d }: Cloth): string {
  const tone = { hi, base: a, sh: b, deep: d };
  return limb(ink, 'upper', ARM.shoulder, ARM.elbow, [13, 13.2, 12], tone) + limb(ink, 'lower', ARM.elbow, [-60, 98], [12, 12.8, 11.4], tone);
}

const SIZE = 'translate(0 3) scale(.97 .94)';
cut((ink) => hood(ink, akito, 2, SIZE), { _96: { at: placed(ELEPHANT, '_96') } });
cut((ink) => hood(ink, jake, -2, SIZE, ['mane'], 'translate(0 3) scale(.9 .86)'), { _97: { at: placed(LION, '_97') } });
cut(face, { _98: { at: placed(ELEPHANT, '_98') } });

cut((ink) => sleeves(ink, GREY), {
  _101: { show: ['upper'], at: placed(ELEPHANT, '_101') },
  _103: { show: ['lower'], at: placed(ELEPHANT, '_103') },
});
cut((ink) => group(sleeves(ink, GREY), 'scale(-1 1)'), { _102: { show: ['upper'], at: placed(ELEPHANT, '_102') } });
cut((ink) => sleeves(ink, lionParts(ink).c), {
  _107: { show: ['upper'], at: placed(LION, '_107') },
  _108: { show: ['lower'], at: placed(LION, '_108') },
});
cut((ink) => limb(ink, 'forearm', ARM.elbow, [-59.6, 106], [10, 10.4, 8]), { _104: { at: placed(ELEPHANT, '_104') } });

cut(akito, { _100: { show: ['torso'], at: placed(ELEPHANT, '_100'), size: [163, 217] } });
cut((ink) => barefoot(ink) + group(barefoot(ink), 'scale(-1 1)') + select(akito(ink), ['thigh-left', 'thigh-right']), { _105: { at: placed(ELEPHANT, '_105'), size: [142, 173] } });
cut((ink) => group(elephantTrunk(ink, [[0, 16], [0, 50], [0, 84], [2, 104], [9, 116]], [44, 56, 68, 80, 91], [11, 118], -34), 'rotate(5.9 0 20)'), {
  _99: { at: placed(ELEPHANT, '_99') },
});
cut(jake, {
  _106: { show: ['torso'], at: placed(LION, '_106') },
  _109: { show: ['thigh-left', 'shin-left', 'foot-left'], at: placed(LION, '_109') },
});

single({ _112: [(ink) => handIn(ink, 'pointing', 'hand', [23, 9], 0, 1, 2.1), null, [46, 74]] });
