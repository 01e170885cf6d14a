/** The box of the drawing that each picture of the two toys shows. Limbs, ears and eyes are drawn about their own origins. */
import type { Boxes } from '../../../library/fitted.ts';

export const BUNNY_BOXES = {
  _250: [-54, -84, 112, 112], // face
  _251: [-41, 10, 82, 107], // body
  _252: [-12, -10, 24, 30], // paws
  _258: [-12, -10, 24, 30],
  _253: [-12, -12, 24, 50], // arm
  _254: [-36, -22, 60, 70], // back leg
  _255: [27, 68, 36, 36], // tail
  _256: [-34, -14, 32, 32], // nose and mouth
  _257: [-18, -83, 36, 94], // ear
  _312: [-13, -14, 26, 28], // pupil
  _313: [-17, -19, 34, 34], // open eye
  _314: [-10, -5, 20, 10], // brow
  _315: [-17, -6, 34, 20], // shut eye
} satisfies Partial<Boxes>;

const EYE = [-22, -21, 40, 40] as const;
const ARM = [-16, -13, 32, 66] as const;

export const DOLL_BOXES = {
  _225: [-78, -99, 156, 92], // hair
  _226: [-56, -74, 112, 104], // face
  _227: [-18, -16, 36, 32], // the hollow of the eye
  _240: EYE,
  _228: EYE,
  _229: EYE,
  _230: EYE,
  _231: [-36, -28, 50, 72], // tears
  _232: [-13, 5, 26, 12], // lips
  _233: [-30, 22, 60, 46], // bodice
  _235: [-52, 53, 104, 72], // skirt
  _239: ARM,
  _234: ARM,
  _236: [-12, -11, 24, 66], // leg
  _237: [-15, -11, 30, 28], // foot
} satisfies Partial<Boxes>;
