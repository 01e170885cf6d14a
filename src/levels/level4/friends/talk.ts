/** The friends' mouths, and how they speak a line. */
import type { Box } from '../../../../art/kit/ink.ts';
import type { MouthKind } from '../../../../art/kit/mouth.ts';
import type { PictureId } from '../../../../art/list.ts';
import { HANGING } from '../../../characters/puppet/bones.ts';
import type { Bone } from '../../../characters/puppet/rig.ts';
import { type LineName, speech } from '../../../characters/speech/bubble.ts';
import type { Span } from '../../../kit/definition.ts';
import { appearing } from '../../../library/arriving.ts';
import type { Drawn } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import type { ClipName } from '../../../library/names.ts';

/** Which mouth each picture shows. */
export type Mouths = { readonly [id in PictureId]?: MouthKind };

/** The room that each takes, about its middle. */
export const MOUTH_BOXES: Readonly<Record<MouthKind, Box>> = {
  calm: [-18, -6, 36, 18],
  warm: [-20, -7, 40, 21],
  smile: [-19, -7, 38, 24],
  laugh: [-24, -12, 48, 31],
  wonder: [-10, -8, 20, 24],
  yawn: [-11, -11, 22, 25],
  tense: [-15, -4, 30, 16],
  sob: [-13, -5, 26, 16],
  cry: [-17, -10, 34, 24],
  sleepy: [-7, -4, 14, 16],
};

/** `const lips = mouthsOf(MOUTHS)`, then `poseSheet(8, { 0: lips('_456'), 1: lips('_458') })`. */
export const mouthsOf = <Id extends PictureId>(mouths: Readonly<Record<Id, MouthKind>>) => (id: Id): Drawn =>
  fitted(id, MOUTH_BOXES[mouths[id]]);

/** Where the mouth's clip sits in a head: `mouth: { of: 'girllips', frame: 0, ...MOUTH_AT.turned }`. */
export const MOUTH_AT = {
  front: { on: 'head', joint: [0, -1], ...HANGING, size: 1.2 },
  turned: { on: 'head', joint: [-24, -4], ...HANGING, size: [1.08, 1.18] },
} as const satisfies Record<string, Omit<Bone, 'of'>>;

/** For `show`: these eyes, and that frame of the lips if not the usual one. */
export const face = (eyes: ClipName, lips?: number) => ({ eyes: { of: eyes }, ...(lips !== undefined && { mouth: { frame: lips } }) });

interface Saying extends Pick<Drawn, 'mirror'> {
  x: number;
  y: number;
  scale: number;
  /** The frames on which it appears and on which it has grown; the last that shows it. */
  grows: Span;
  until: number;
  /** Its share of the full size when it appears. */
  small?: number;
  /** Its last frames are played more than once, so it can't fade on them. */
  looped?: true;
}

/** In frames. */
const FADING = 4;

/** The speech bubble, for `front`. */
export function saying(line: LineName, { scale, grows, until, small = .75, looped, ...place }: Saying): Drawn {
  const bubble = appearing(speech(line, { ...place, scale: scale * small, on: [grows[0], until] }), grows, { scale, ease: 1 });
  if (looped) return bubble;
  return { ...bubble, glide: { ...bubble.glide, [until - FADING]: { alpha: 1 }, [until]: { alpha: 0, scale: scale * .9 } } };
}
