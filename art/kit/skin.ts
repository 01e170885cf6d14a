/** Skin from light to line; blush and lips go with it. */
export interface Skin {
  hi: string;
  base: string;
  rim?: string;
  sh: string;
  deep: string;
  line: string;
  blush: string;
  lip: string;
  bo?: number;
}

export const SKIN = {
  peach: {
    hi: '#fff1e6',
    base: '#ffdcc4',
    rim: '#ffd0b3',
    sh: '#fbbd9c',
    deep: '#ec9270',
    line: '#d5745a',
    blush: '#ff7f86',
    lip: '#d9526a',
  },
  fair: { hi: '#fff4ec', base: '#ffe3d3', sh: '#f9c3ac', deep: '#e99a82', line: '#cf7965', blush: '#ff8b93', lip: '#d9526a' },
  gold: { hi: '#ffedd2', base: '#fbd5a9', sh: '#eeb27e', deep: '#d58c56', line: '#b96d40', blush: '#f98a74', lip: '#c94f52' },
  tan: { hi: '#f9d3ab', base: '#e9b385', sh: '#d08f5f', deep: '#ad6a3f', line: '#8f5030', blush: '#ee7463', lip: '#b9434a' },
  brown: {
    hi: '#dfa579',
    base: '#c68558',
    sh: '#a6653c',
    deep: '#814627',
    line: '#68351d',
    bo: .42,
    blush: '#dc6250',
    lip: '#a83a44',
  },
  deep: {
    hi: '#b07854',
    base: '#925a3a',
    sh: '#734026',
    deep: '#522a18',
    line: '#40200f',
    bo: .36,
    blush: '#d0604e',
    lip: '#9c3540',
  },
};
