/**
 * The header of every screen and level: links, the full-screen button and the maker's logo.
 * The phone app shows the logo alone (see shell/link-bar.ts).
 */
import type { Clip } from '../kit/clip.ts';
import type { ClipDefinition } from '../kit/definition.ts';
import { circle, draw } from '../kit/drawing.ts';
import { type ClipPart, define } from './define.ts';
import type { SymbolName } from './names.ts';
import { star } from './shapes.ts';

interface Art {
  fullScreen: SymbolName;
  logo: SymbolName;
  video: SymbolName;
  social: SymbolName;
  more: SymbolName;
}

const bar = ({ fullScreen, logo, video, social, more }: Art): ClipPart[] => [
  { of: fullScreen, name: 'fullScreenBtn', x: 190.3, y: 35 },
  { of: logo, name: 'BtnVQX', x: 650.1, y: 35.1, scale: .9, pivot: [.1, .1], button: true },
  { of: video, name: 'BtnYouTube', x: 114.6, y: 35 },
  { of: social, name: 'BtnFacebook', x: 38.8, y: 35 },
  { of: more, name: 'moreBtn', x: 48.8, y: 433.8, scale: [.741, .733] },
];

/** For levels. */
export const linkBar = bar({
  fullScreen: 'Symbol19copy',
  logo: 'Symbol1copy2_1',
  video: 'Symbol9copy2',
  social: 'Symbol30copy2',
  more: 'moreGamescopy',
});
/** For all other screens but the credits. */
export const screenLinkBar = bar({
  fullScreen: 'Symbol19copy2',
  logo: 'Symbol1copy',
  video: 'Symbol9copy',
  social: 'Symbol30copy',
  more: 'moreGamescopypimsyGames',
});
export const creditsLinkBar = bar({
  fullScreen: 'Symbol19copy2',
  logo: 'Symbol1copy2',
  video: 'Symbol9copy3',
  social: 'Symbol30copy3',
  more: 'moreGamescopy2',
});

/** Pressed as a whole: its children take no presses of their own. */
export const whole = (parts: readonly ClipPart[]): ClipDefinition<SymbolName> => ({
  scripts: { 0: (me: Clip) => void (me.mouseChildren = false) },
  parts,
});

/** The links to other pages: a white sign on a round button. */
const link = (colour: string, sign: string) =>
  whole([{ of: draw({ d: circle(0, 0, 29.5), fill: '#FFFFFF' }, { d: circle(0, 0, 25), fill: colour }, { d: sign, fill: '#FFFFFF' }) }]);
/** A speech bubble, and a play sign. */
const social = link('#3F82F5', 'M-8-12H8Q15-12 15-5V1Q15 8 8 8H0L-9 15V8Q-15 7-15 1V-5Q-15-12-8-12Z');
const video = link('#FF5C55', 'M-8-11Q-8-15-4-13L13-2Q16 0 13 2L-4 13Q-8 15-8 11Z');
const more = (flower: SymbolName) => whole([{ of: flower, x: -65.5, y: -73.4, scale: .462 }]);

/** Both icons stand there; the shell hides one. */
const fullScreen = (enter: SymbolName) => whole([
  { of: enter, name: 'fullScreen1', x: .1, y: .2 },
  { of: 'MC_FullScreen2', name: 'fullScreen2', x: -.5, y: .3 },
]);

/** At rest, under the pointer, pressed, and its hit area. */
const logo = (rest: SymbolName, over: SymbolName, sweep: SymbolName): ClipDefinition<SymbolName> => ({
  frames: 4,
  parts: [
    { of: sweep, on: 1, x: -56.3, y: -2, pivot: [-12, 5.9] },
    { of: over, on: 1, x: -162, y: -37 },
    { of: rest, on: [[0, 0], [2, 3]], x: -161.5, y: -36.5 },
  ],
});

/** Sparks that run over the logo and back. */
const sweep = (burst: SymbolName): ClipDefinition<SymbolName> => ({
  frames: 57,
  parts: [{ of: burst, x: -127, y: -3.4, scale: .618, turn: 11.2, pivot: [-.1, -.1], glide: { 26: { x: 173.8, y: -9.4 }, 56: 'rest' } }],
});

const spark = draw({ d: star(9, 1), fill: '#FFFFFF' });

const SPARKS = [
  [[-26.5, 13.2], [-52.6, -19.1]],
  [[30.3, -29.9], [41.2, -36.4]],
  [[3.2, -5.3], [-8, -45]],
  [[7.5, 29.4], [-16.5, 5.1]],
  [[42.2, -2.2], [94.2, 10.6]],
  [[48.3, 41.1], [90, 87.1]],
  [[-9.5, 61.8], [-34.9, 91.1]],
  [[19.5, 54.7], [23.8, 89.4]],
] as const;

const burst: ClipDefinition<SymbolName> = {
  frames: 14,
  parts: SPARKS.map(([[x, y], [toX, toY]], i) => ({
    of: spark,
    x,
    y,
    scale: .5 + (i % 3) * .25,
    glide: { 13: { x: toX, y: toY, scale: .1, turn: 45 } },
  })),
};

define({
  Symbol30copy: social,
  Symbol30copy2: social,
  Symbol30copy3: social,
  Symbol9copy: video,
  Symbol9copy2: video,
  Symbol9copy3: video,
  moreGamescopy: more('FlowerLogo_1'),
  moreGamescopypimsyGames: more('FlowerLogo_1'),
  moreGamescopy2: more('FlowerLogo'),
  MC_FullScreen2: { parts: [{ of: 'FullScreen2', x: -31.5, y: -30.2, scale: .5 }] },
  Symbol118: { parts: [{ of: 'Bitmap31', x: -31, y: -30.5, scale: .5 }] },
  Symbol119: { parts: [{ of: 'Bitmap31copy', x: -31, y: -30.5, scale: .5 }] },
  Symbol19copy: fullScreen('Symbol119'),
  Symbol19copy2: fullScreen('Symbol118'),
  Symbol1copy: logo('lim1_1', 'lim2_1', 'Mc_logoTotal_Linkcopy4'),
  Symbol1copy2: logo('lim1', 'lim2', 'Mc_logoTotal_Linkcopynw'),
  Symbol1copy2_1: logo('lim1_1', 'lim2_1', 'Mc_logoTotal_Linkcopy'),
  Mc_logoTotal_Linkcopy: sweep('mcParticleInternal_linknwcopy2'),
  Mc_logoTotal_Linkcopy4: sweep('mcParticleInternal_linknwcopy'),
  Mc_logoTotal_Linkcopynw: sweep('mcParticleInternal_linknw'),
  mcParticleInternal_linknw: burst,
  mcParticleInternal_linknwcopy: burst,
  mcParticleInternal_linknwcopy2: burst,
});
