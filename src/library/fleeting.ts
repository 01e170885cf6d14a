/** Things that are seen for a moment: stars, drops, hearts, scraps of paper. */
import type { Key, Span } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import { type Keys, later } from './keys.ts';

/** It shows on these frames only, and glides along a way whose frames count from the first of them. */
export const fleeting = (part: Drawn, on: Span, way: Keys<Key>): Drawn => ({ ...part, on, glide: later(on[0], { 0: {}, ...way }) });

/** It is seen on three more frames from this one, each time paler. */
export const fading = <Thing extends Drawn>(thing: Thing, from: number): Thing[] =>
  [.75, .5, .25].map((alpha, i) => ({ ...thing, alpha, on: from + i }));
