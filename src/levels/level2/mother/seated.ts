/** The mother behind her table: the turned figure without legs, her forearms in front of the table's top. */
import type { Worn } from '../../../characters/figure.ts';
import type { Held } from '../../../characters/mother/arms.ts';
import { inHand, type Posed, posed, type Stance, type Stances } from '../../../characters/mother/posed.ts';
import { loweredEyes, mother, type MotherPart } from '../../../characters/mother/side.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fading } from '../../../library/fleeting.ts';
import { leadIn } from '../../../library/keys.ts';
import type { ClipName } from '../../../library/names.ts';
import { ledInto } from '../../../library/states.ts';
import './table.ts';

type Layers = readonly Worn<MotherPart>[];

/** Her hands lie on the table, one on the other. */
export const RESTING = {
  near: { wrist: [-10, 44], turn: -72, elbow: [-59, 16] },
  far: { wrist: [34, 46], turn: 58, elbow: [59, 14] },
} as const satisfies Record<string, Held>;
export const UPRIGHT: Stance = { lean: 0, breath: 0, tilt: 0, nod: 0, ...RESTING };
/** Beneath her resting hands. */
const HAND_SHADOW: Drawn = { of: 'Bitmap9', centred: true, x: 4, y: 56, scale: [.3, .7], alpha: .4 };

export interface Seated extends Omit<Posed, 'layers'> {
  /** One clip for both eyes. */
  eyes?: ClipName;
  /** What her near hand holds, and what lies on the table under both hands. */
  holds?: Layers;
  onTable?: Layers;
  /** Between the table and her trunk. */
  behindTable?: Layers;
  /** The whole table, as long as Pimsy doesn't sit at it. */
  wholeTable?: true;
}

export function layout(
  { eyes, holds = [], onTable = [HAND_SHADOW], behindTable = [], wholeTable, rest }: Omit<Seated, 'frames' | 'stances'>,
) {
  const layers: Posed['layers'] = [
    'nearHand',
    ...holds,
    'nearForearm',
    'mouth',
    ...(eyes ? [] : ['farEye' as const]),
    'nearEye',
    'face',
    'farHand',
    'farForearm',
    ...onTable,
    { of: wholeTable ? 'mommakestickbandcopysdfsdfdsf' : 'mommakestickbandcopy' },
    ...behindTable,
    'neck',
    'nearArm',
    'dress',
    'farArm',
    'hair',
    { of: '_178', x: -91.9, y: 26.7, scale: .84 },
  ];
  return { layers, rest: { dress: { of: 'mh7copy', frame: 0 }, ...(eyes && { nearEye: { of: eyes } }), ...rest } as const };
}

const fromUpright = (stances: Stances): Stances => ({ ...stances, 0: { ...UPRIGHT, ...stances[0] } });

export const seated = ({ frames, stances, looks, front, ...look }: Seated) =>
  posed({ frames, looks, front, ...layout(look), stances: fromUpright(stances) });

/** A loop of one sway: from a stance to its turning point and back. */
export function swaying(beat: readonly [turn: number, rest: number], sway: Partial<Stance>, from: Partial<Stance> = {}) {
  const [turn, rest] = beat;
  return { frames: rest + 1, stances: { 0: from, [turn]: sway, [rest]: { ...UPRIGHT, ...from } } satisfies Stances };
}

/** The way into such a loop: from this stance to the loop's turning point. */
export function comingTo(loop: ClipName, plan: Seated, from: Partial<Stance>, more: Partial<Seated> = {}) {
  const { frames, keys } = leadIn(from, fromUpright(plan.stances));
  return ledInto(loop, seated({ ...plan, frames, stances: keys, ...more }));
}

/** Her near hand is empty again from this frame on, and the tool that it held fades out of it. */
export const puttingAway = (tool: Pick<Drawn, 'of' | 'frame'>, frame: number) => ({
  hand: { [frame]: { of: mother.parts.nearHand.of, frame: mother.parts.nearHand.frame } },
  tool: fading(inHand('near', tool), frame),
});

/** She bends to a place on the table, `x` to the right: the farther, the more she leans, while her head stays nearly upright. */
export function bendingTo(x: number, { wrist, turn }: Held): Pick<Stance, 'lean' | 'breath' | 'tilt' | 'nod' | 'near'> {
  const lean = 1 + Math.max(0, x) / 14;
  return { lean, breath: -2, tilt: 2 - lean / 3, nod: 8, near: { wrist, turn, elbow: [-62 + x * .5, 14] } };
}

const bothEyes = (right: number) => {
  const [near, far] = loweredEyes(right);
  return { ...near, parts: [...near.parts, ...far.parts] };
};

define({
  /** On her work: before her, a little to the right, and far to the right. */
  mom_eye_01down_R: loweredEyes(-1)[0],
  mom_eye_01down_L: loweredEyes(-1)[1],
  mom_eye_01downcopy2: bothEyes(1.4),
  mom_eye_01downcopy3: bothEyes(3.6),
});

export const LOOKING_DOWN = { nearEye: { of: 'mom_eye_01down_R' }, farEye: { of: 'mom_eye_01down_L' } } as const;
