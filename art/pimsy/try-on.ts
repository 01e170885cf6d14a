/** The costumes that Pimsy tries on in the shop: the elephant is Akito's, the lion Jake's. */
import '../../src/levels/level1/pimsy-shop/index.ts';
import { hoodRing, link } from '../friends/costumes.ts';
import { elephantHood, elephantLegs, elephantSuit, elephantTrunk, GREY } from '../friends/elephant.ts';
import { FUR, lion } from '../friends/jake.ts';
import { flip, lens, type Point, smooth, symmetric, taper } from '../kit/curves.ts';
import { cut, type Draw, select, single } from '../kit/cut.ts';
import { lock, strand } from '../kit/hair.ts';
import { faceFront, nose, plate } from '../kit/heads.ts';
import { type Cloth, group, type Ink, mirrored, part, place, withMirrorImage } from '../kit/ink.ts';
import { atJoint, hanging } from '../kit/limbs.ts';
import { placed } from '../kit/placed.ts';
import { dot, shape } from '../kit/solid.ts';
import { ARM, barefoot } from './front.ts';
import { handIn, limb } from './limbs.ts';
import { hair, skin } from './plain.ts';

const ELEPHANT = 'bodyBabyelecosnormal';
const LION = 'bodyBabylioncos';

/** The opening of her hoods, and whatever lies in it. */
const OPENING = [...hoodRing, ...flip(hoodRing).reverse().filter(([x]) => x !== 0)];
const inHood = (ink: Ink, inner: string): string => ink.inside(smooth(OPENING.map(([x, y]) => [x * 1.04, y * 1.05])), inner);

/** A hood as the boys wear it, held straight, a little smaller, and open. The mane behind it is smaller still. */
function hood(ink: Ink, figure: Draw, tilt: number, mane = false): string {
  const drawn = figure(ink);
  const [across, down, lower] = [.97, .94, 3];
  const piece = (parts: readonly string[], x: number, y: number, down = lower): string =>
    group(group(select(drawn, parts), `rotate(${tilt} 0 26)`), `translate(0 ${down}) scale(${x} ${y})`);
  const open = smooth(OPENING.map(([x, y]): Point => [x * across, y * down + lower]).reverse());
  return ink.inside(
    `M-220 -260H220V160H-220Z${open}`,
    (mane ? piece(['mane'], .885, .81, -6) : '') + piece(['hood-ear-left', 'hood-ear-right', 'hood'], across, down),
  );
}

/** What the hoods let out of her hair: two curls between her brows, and her temples. */
const FRINGE = smooth([
  [-88, -60],
  [-92, -104],
  [-40, -150],
  [40, -150],
  [92, -104],
  [88, -60],
  [85, -56, 'c'],
  [81, -76],
  [70, -91],
  [52, -100],
  [38, -101],
  [26, -95],
  [8, -83, 'c'],
  [8, -92],
  [4, -96],
  [-4, -90],
  [-21, -79, 'c'],
  [-21, -90],
  [-29, -98],
  [-38, -101],
  [-54, -100],
  [-70, -91],
  [-81, -76],
  [-85, -56, 'c'],
]);

/** Her face as it looks out of a hood. */
const face = (ink: Ink): string =>
  inHood(
    ink,
    group(plate(ink, skin, symmetric(faceFront), FRINGE), 'translate(0 4)') +
      lock(ink, hair, FRINGE, { top: -130, bottom: -60, edgeWidth: 6, edgeBlur: 2.2, edgeOpacity: .5 }) +
      strand([[2, -120], [-5, -102], [-15, -86]], 3.4, hair.gloss, .6) + strand([[30, -120], [24, -104], [14, -90]], 3, hair.gloss, .55) +
      nose(ink, skin, 0, -21),
  );

/** Sleeves for the arm on the picture's left, as round as her arms. */
function sleeves(ink: Ink, cloth: Cloth): string {
  const piece = (from: Point, to: Point, top: number): string => {
    const [turn, long] = hanging(from, to);
    return group(link(ink, cloth, long, [top, 12.4]), atJoint(from, turn));
  };
  const shoulder = dot(...ARM.shoulder, 12.6, ink.radial(...ARM.shoulder, 12.6, [[.5, cloth.base], [1, cloth.shade]]));
  // Open at the wrist, with a soft hem.
  const hem = shape(
    taper([[-71.8, 98.6], [-66, 103.8], [-60, 105.4], [-54, 103.8], [-48.4, 98.8]], (along) => 1.6 + 3.2 * Math.sin(Math.PI * along), 16),
    cloth.shade,
  ) +
    shape(taper([[-70.6, 98.2], [-66, 102], [-60, 103.6], [-54, 102], [-49.6, 98.4]], lens(1.8), 16), cloth.light, .8);
  return part('upper', shoulder + piece(ARM.shoulder, ARM.elbow, 13)) + part('lower', piece(ARM.elbow, [-60, 97], 12.4) + hem);
}

cut((ink) => hood(ink, elephantHood, 0), { _96: { at: placed(ELEPHANT, '_96') } });
cut((ink) => hood(ink, lion, -2, true), { _97: { at: placed(LION, '_97') } });
cut(face, { _98: { at: placed(ELEPHANT, '_98') } });

cut((ink) => sleeves(ink, GREY), {
  _101: { show: ['upper'], at: placed(ELEPHANT, '_101') },
  _103: { show: ['lower'], at: placed(ELEPHANT, '_103') },
});
cut((ink) => mirrored(sleeves(ink, GREY)), { _102: { show: ['upper'], at: placed(ELEPHANT, '_102') } });
cut((ink) => sleeves(ink, FUR), {
  _107: { show: ['upper'], at: placed(LION, '_107') },
  _108: { show: ['lower'], at: placed(LION, '_108') },
});
cut((ink) => limb(ink, 'forearm', [-61.2, 88], [-59.6, 106], [10, 10.4, 8]), { _104: { at: placed(ELEPHANT, '_104') } });

cut(elephantSuit, { _100: { at: placed(ELEPHANT, '_100'), size: [163, 217] } });
cut((ink) => withMirrorImage(barefoot(ink)) + elephantLegs(ink), {
  _105: { at: placed(ELEPHANT, '_105'), size: [142, 173] },
});
/** Straight in its picture: it hangs a little to one side. */
const trunk: Draw = (ink) => elephantTrunk(ink, [[0, 16], [0, 50], [0, 84], [2, 104], [9, 116]], place(11, 118, -34));
cut((ink) => group(trunk(ink), 'rotate(5.9 0 20)'), { _99: { at: placed(ELEPHANT, '_99') } });
cut(lion, {
  _106: { show: ['torso'], at: placed(LION, '_106') },
  _109: { show: ['leg-left'], at: placed(LION, '_109') },
});

single({ _112: [(ink) => handIn(ink, 'pointing', 'hand', [23, 9], { turn: 0, size: 2.1 }), null, [46, 74]] });
