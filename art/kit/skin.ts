/** The children's and the grown-ups' skins. */
import type { Cloth } from './ink.ts';

/** Skin from light to line; blush and lips go with it. */
export interface Skin extends Cloth {
  /** Between base and shade. */
  rim?: string;
  line: string;
  blush: string;
  lip: string;
  /**
   * Among the skins below only brown and deep set it; for the others it is undefined, and whoever
   * reads it needs a value to fall back on.
   */
  blushOpacity?: number;
}

/**
 * There is no type annotation, so the compiler knows each skin by name. A missing field is
 * therefore noticed only where an entry is used as a Skin.
 */
export const SKIN = {
  peach: {
    light: '#fff1e6',
    base: '#ffdcc4',
    rim: '#ffd0b3',
    shade: '#fbbd9c',
    deep: '#ec9270',
    line: '#d5745a',
    blush: '#ff7f86',
    lip: '#d9526a',
  },
  fair: { light: '#fff4ec', base: '#ffe3d3', shade: '#f9c3ac', deep: '#e99a82', line: '#cf7965', blush: '#ff8b93', lip: '#d9526a' },
  gold: { light: '#ffedd2', base: '#fbd5a9', shade: '#eeb27e', deep: '#d58c56', line: '#b96d40', blush: '#f98a74', lip: '#c94f52' },
  tan: { light: '#f9d3ab', base: '#e9b385', shade: '#d08f5f', deep: '#ad6a3f', line: '#8f5030', blush: '#ee7463', lip: '#b9434a' },
  brown: {
    light: '#dfa579',
    base: '#c68558',
    shade: '#a6653c',
    deep: '#814627',
    line: '#68351d',
    blushOpacity: .42,
    blush: '#dc6250',
    lip: '#a83a44',
  },
  deep: {
    light: '#b07854',
    base: '#925a3a',
    shade: '#734026',
    deep: '#522a18',
    line: '#40200f',
    blushOpacity: .36,
    blush: '#d0604e',
    lip: '#9c3540',
  },
};
