/** Whatever can be tapped or read on the screens is glossy like sweets. */
import type { Cloth } from '../kit/ink.ts';

export const SWEET = {
  green: { hi: '#b9f56a', a: '#5fd13c', b: '#2ea62f', d: '#137022' },
  orange: { hi: '#ffd76a', a: '#ffa02c', b: '#f2741a', d: '#a8430a' },
  blue: { hi: '#8fdcff', a: '#35a8ff', b: '#1c78e8', d: '#0d469e' },
  yellow: { hi: '#fff08a', a: '#ffcf2e', b: '#f5a80f', d: '#a8640a' },
  pink: { hi: '#ffb6d8', a: '#ff6aa8', b: '#ea3f86', d: '#9c1c55' },
  teal: { hi: '#9ff5e2', a: '#2fd3bf', b: '#12a3a3', d: '#0a6169' },
  plum: { hi: '#dcd2ef', a: '#b3a3d6', b: '#8f7cba', d: '#5a4884' },
  violet: { hi: '#d9bcff', a: '#a274ff', b: '#7a48e6', d: '#47229e' },
} satisfies Record<string, Cloth>;
