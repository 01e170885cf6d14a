/** Whatever can be tapped or read on the screens is glossy like sweets. */

/** Light, base, shade, deep edge. */
export const SWEET = {
  green: ['#b9f56a', '#5fd13c', '#2ea62f', '#137022'],
  orange: ['#ffd76a', '#ffa02c', '#f2741a', '#a8430a'],
  blue: ['#8fdcff', '#35a8ff', '#1c78e8', '#0d469e'],
  yellow: ['#fff08a', '#ffcf2e', '#f5a80f', '#a8640a'],
  pink: ['#ffb6d8', '#ff6aa8', '#ea3f86', '#9c1c55'],
  teal: ['#9ff5e2', '#2fd3bf', '#12a3a3', '#0a6169'],
  plum: ['#dcd2ef', '#b3a3d6', '#8f7cba', '#5a4884'],
  violet: ['#d9bcff', '#a274ff', '#7a48e6', '#47229e'],
};
