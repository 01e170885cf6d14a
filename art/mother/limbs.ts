/** The mother's arms and legs, each piece hanging from its joint. */
import { bow } from '../kit/bow.ts';
import { flip, lens, type Point, radians, short, smooth, taper } from '../kit/curves.ts';
import { type Cloth, group, type Ink, part, place } from '../kit/ink.ts';
import { atJoint, hanging, skinPiece } from '../kit/limbs.ts';
import { even, shape } from '../kit/solid.ts';
import { DOT, RED, SKIN_TONE, TRIM } from './look.ts';

/**
 * The first three tones shade the shoe from its middle outward, and `deep` is kept for its edge.
 */
const SHOE: Cloth = { light: '#ff7a86', base: '#d8334c', shade: '#a81a36', deep: '#6d0d22' };

/** Half the width of her arm at the elbow. Both pieces end there in the same circle, so that it is round however it bends. */
const ELBOW = 11;

/** A piece of arm that hangs from the origin, `widths` being its half widths at even stations. */
function armPiece(ink: Ink, long: number, widths: readonly number[]): string {
  const { light, base, shade, deep } = SKIN_TONE;
  // Spreads the stations evenly from 0 to `long`: five widths on a length of 100 sit at 0, 25, 50,
  // 75 and 100. At least two widths are needed, as a single one would divide by zero.
  const side = widths.map((width, i): Point => [width, (long * i) / (widths.length - 1)]);
  // Half a circle without its two end points, which the sides already supply. With `way` 1 it
  // bulges down and runs right to left; with -1 it bulges up and runs left to right. For radius 10
  // the first point is (8.7, y + 5) or (-8.7, y - 5).
  const cap = (radius: number, y: number, way: 1 | -1): Point[] =>
    [30, 60, 90, 120, 150].map(radians)
      .map((angle) => [way * radius * Math.cos(angle), y + way * radius * Math.sin(angle)]);
  // Once round without crossing: down the right side, under the lower cap, up the mirrored side in
  // reverse, and over the upper cap.
  const outline = smooth([...side, ...cap(widths.at(-1)!, long, 1), ...flip(side).reverse(), ...cap(widths[0]!, 0, -1)]);
  const sheen = `<path d="M0 8V${short(long - 8)}" stroke="${light}" stroke-width="7" stroke-linecap="round" opacity=".75"/>`;
  return ink.soft(
    outline,
    { fill: base, edge: { colour: deep, width: 5, blur: 2, opacity: .5, drop: 0 } },
    `<g filter="${ink.blur(2.4)}"><path d="${outline}" fill="none" stroke="${shade}" stroke-width="6" opacity=".5"/>${sheen}</g>`,
  );
}

/**
 * The arm is drawn hanging straight down and only then turned onto its joint. The dark glow at y
 * 35 comes before the sleeve, whose hem ends at 34, so what shows of it reads as the sleeve's
 * shadow on the skin.
 */
export function upperArm(ink: Ink, name: string, shoulder: Point, elbow: Point): string {
  const [turn, long] = hanging(shoulder, elbow);
  const sleeve = smooth([[-12, -10], [0, -15], [12, -10], [17, 6], [17.4, 28], [8, 33], [0, 34], [-8, 33], [-17.4, 28], [-17, 6]]);
  return part(
    name,
    armPiece(ink, long, [12.6, 13.4, 13, 11.8, ELBOW]) + ink.glow(0, 35, 13, 7, SKIN_TONE.deep, .5) +
      ink.soft(
        sleeve,
        {
          fill: ink.linear(-16, 0, 16, 0, [RED.shade, RED.base, RED.light, RED.base, RED.shade]),
          edge: { colour: RED.deep, width: 7, blur: 3, opacity: .5 },
        },
        [[-8, 2], [4, 8], [-4, 19], [9, 22], [-12, 22], [7, -6]].map(([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="2.9" fill="${DOT}" opacity=".7"/>`
        ).join('') +
          even([[-19, 27.5], [-9, 31.6], [0, 32.6], [9, 31.6], [19, 27.5]], 4.4, TRIM, { steps: 12 }),
      ),
    atJoint(shoulder, turn),
  );
}

/** It melts into the elbow. */
export function forearm(ink: Ink, name: string, elbow: Point, wrist: Point): string {
  const [turn, long] = hanging(elbow, wrist);
  // Starts with the half width in which `upperArm` ends. The fade round the joint lets the arm
  // beneath show through, so the upper arm has to be painted first.
  const piece = armPiece(ink, long, [ELBOW, 11.6, 10.2, 8.2, 7.2]);
  return part(name, ink.faded([-2, 9], piece), atJoint(elbow, turn));
}

export const thigh = (ink: Ink, name: string, hip: Point, knee: Point): string => {
  // Only the direction and distance to the knee are taken from `knee`; the position is the hip's,
  // passed on to `skinPiece` along with the turn.
  const [turn, long] = hanging(hip, knee);
  const [x, y] = hip;
  return skinPiece(ink, SKIN_TONE, name, { x, y, turn, long, widths: [23, 21, 17.4, 15] });
};

/** From the knee down, with the shoe; `toe` turns the shoe outward. The knee melts into the thigh. */
export function shin(
  ink: Ink,
  name: string,
  knee: Point,
  { turn, toe, mirror = 1 }: { turn: number; toe: number; mirror?: number },
): string {
  const skin = SKIN_TONE;
  // A light patch with a thin curved crease under it, handed to the calf as its inner drawing.
  const kneecap = ink.glow(0, 8, 9, 11, skin.light, .7) +
    shape(taper([[-6.6, 15], [0, 18], [6.6, 15]], lens(2.2), 12), skin.deep, .35, ink.blur(.8));
  const shoe = smooth([[-8, -4], [0, -1], [8, -4], [11, 6], [13, 18], [9, 27], [0, 29], [-9, 27], [-13, 18], [-11, 6]]);
  // The skin in the shoe's opening. Its fill is clear at the top, y -12, and full a quarter of the
  // way down, at -5.5, so no edge shows where it lies over the calf.
  const instep = smooth([[-7.4, -9], [0, -12], [7.4, -9], [8.6, 2], [7, 11], [0, 14.5], [-7, 11], [-8.6, 2]]);
  // The calf has a fixed length of 164, so unlike the thigh it takes a turn and no lower joint.
  // The foot is set at 161, 3 short of the end, and stretched: the instep's top reaches up to
  // about 147 and covers the seam.
  return part(
    name,
    skinPiece(ink, skin, `${name}-calf`, {
      long: 164,
      widths: [
        [14.2, 14.2],
        [13.2, 13.6],
        [15.6, 14],
        [15.6, 13.6],
        [12, 11.8],
        [8.6, 9],
        [7.4, 7.4],
      ],
      look: { melt: true, inner: kneecap },
    }) +
      group(
        ink.soft(shoe, {
          fill: ink.oval(-1, 12, 16, 20, [SHOE.light, SHOE.base, SHOE.shade]),
          edge: { colour: SHOE.deep, width: 6, blur: 2.2, opacity: .55 },
        }) +
          shape(instep, ink.linear(0, -12, 0, 14, [[0, skin.base, 0], [.25, skin.base], [1, skin.shade]])) +
          bow(ink, `${name}-bow`, { x: 0, y: 16.5, turn: 0, size: .3 }),
        place(0, 161, toe, 1.28, 1.16),
      ),
    atJoint(knee, turn, mirror),
  );
}
