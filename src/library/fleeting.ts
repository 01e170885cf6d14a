/** Things that are seen for a moment: stars, drops, hearts, scraps of paper. */
import type { Key, Span } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import { type Keys, later } from './keys.ts';

/** It shows on these frames only, and glides along a way whose frames count from the first of them. */
export const fleeting = (part: Drawn, on: Span, way: Keys<Key>): Drawn => ({ ...part, on, glide: later(on[0], { 0: {}, ...way }) });
