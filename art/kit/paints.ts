/** The paints of things: soft ones for rooms and furniture, bright ones for what can be taken. */
import type { Cloth } from './ink.ts';

export const PAINT = {
  cream: { light: '#ffffff', base: '#fffaf0', shade: '#f4e6d6', deep: '#cda98c' },
  white: { light: '#ffffff', base: '#fbf9fd', shade: '#e6e0f0', deep: '#a99cc6' },
  honey: { light: '#ffecc8', base: '#f9d5a2', shade: '#eab57a', deep: '#ad6c38' },
  oak: { light: '#f9d8ac', base: '#ecbd85', shade: '#d89c60', deep: '#96592f' },
  mint: { light: '#eefaf4', base: '#cfeee4', shade: '#a8dcd0', deep: '#5ba296' },
  teal: { light: '#c4ebe4', base: '#9bd6ce', shade: '#74bdb8', deep: '#3b8487' },
  sky: { light: '#f0f8ff', base: '#d3e8fb', shade: '#afcff0', deep: '#6f96c8' },
  lilac: { light: '#f8f4ff', base: '#e5dcfa', shade: '#cbbdf0', deep: '#8d7ac6' },
  rose: { light: '#fff0f3', base: '#ffd6df', shade: '#f9b3c4', deep: '#d0758f' },
  coral: { light: '#ffd9cb', base: '#ffb7a0', shade: '#f58f78', deep: '#c45a4a' },
  sun: { light: '#fff6cf', base: '#ffe294', shade: '#fbc65c', deep: '#c98725' },
  leaf: { light: '#dff3b8', base: '#a9d98b', shade: '#74b873', deep: '#3c7f57' },
} satisfies Record<string, Cloth>;

/** Full and clear: what children are to take. */
export const BRIGHT = {
  violet: { light: '#c9a4ff', base: '#8f5cf0', shade: '#5a3fd0', deep: '#2a2388' },
  blue: { light: '#8cc4ff', base: '#3f82f5', shade: '#2456cf', deep: '#15317f' },
  aqua: { light: '#b4fff0', base: '#37dcc6', shade: '#12ac9f', deep: '#06656a' },
  gold: { light: '#fff2ae', base: '#ffcb45', shade: '#ef9a1c', deep: '#9a5905' },
  red: { light: '#ff9b8e', base: '#ff5c55', shade: '#e23b45', deep: '#8f1830' },
  pink: { light: '#ffc2dd', base: '#ff7fb4', shade: '#ea4a8f', deep: '#9a1f5c' },
} satisfies Record<string, Cloth>;

/** Of the jewels, in the shop and on Pimsy. */
export const GEM = {
  turquoise: { light: '#c9fff6', base: '#25d3c4', shade: '#0f7f8d', deep: '#0a5666' },
  violet: { light: '#e3d6ff', base: '#8a6bff', shade: '#4b2fb8', deep: '#2b1470' },
} satisfies Record<string, Cloth>;

/** Of things that are drawn twice: where they lie, and in a hand. */
export const TELEPHONE = {
  face: { light: '#8ff3ec', base: '#2fd3cf', shade: '#15b0b8', deep: '#08707f' },
  side: { light: '#1fa5b5', base: '#128a9e', shade: '#0c7288', deep: '#064b5e' },
} satisfies Record<string, Cloth>;

export const LIPSTICK: Cloth = { light: '#ff9b9b', base: '#ff3f62', shade: '#d91f4a', deep: '#860d2c' };
