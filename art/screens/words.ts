/** Words in the cut letters: plain ones to be read, and glossy gold ones like the game's name. */
import { CAPITAL } from '../../src/library/letters.ts';
import { lettering, type Setting } from '../../src/library/lettering.ts';
import { group, type Ink, place, type Stop } from '../kit/ink.ts';

type Words = Partial<Omit<Setting, 'rim'>> & { size: number; turn?: number };

/** One row, centred on x, and the transform that takes its letters to their size. */
function set(words: string, x: number, y: number, { turn = 0, ...setting }: Words): { path: string; at: string } {
  const { of, scale } = lettering([words], { colour: '', centred: true, ...setting });
  return { path: of.outlines.at(-1)!.d, at: place(x, y, turn, 1) + ` scale(${scale.map((factor) => factor.toFixed(5)).join(' ')})` };
}

export function plainWords(words: string, x: number, y: number, colour: string, setting: Words): string {
  const { path, at } = set(words, x, y, setting);
  const bold = setting.bold ? ` stroke="${colour}" stroke-width="${setting.bold}" stroke-linejoin="round"` : '';
  return group(`<path d="${path}" fill="${colour}"${bold}/>`, at);
}

/** The paint of the game's name. */
export const GOLD: readonly Stop[] = ['#fff3a0', '#ffd23c', '#ffab2e', '#ff8a3a'];

/** `spread` keeps the letters apart, so that their rims have room. */
export function goldWords(ink: Ink, words: string, x: number, y: number, { bold = 130, ...setting }: Words): string {
  const { path, at } = set(words, x, y, { bold, ...setting });
  const line = (width: number, paint: string, more = ''): string =>
    `<path d="${path}" fill="${paint}" stroke="${paint}" stroke-width="${width}" stroke-linejoin="round"${more}/>`;
  const down = (...stops: Stop[]): string => ink.linear(0, -CAPITAL - bold / 2, 0, bold / 2, stops);
  return group(
    line(bold + 330, '#5a2a80', ` opacity=".4" transform="translate(0 70)" filter="${ink.blur(45)}"`) +
      line(bold + 330, down('#ffffff', '#ffffff', '#f0e4ff')) +
      line(bold + 200, down('#9a5cf6', '#6f3fd8', '#4f2bb4')) +
      line(bold + 18, '#d9631a') +
      line(bold - 12, down(...GOLD)) +
      `<path d="${path}" fill="none" stroke="#fff" stroke-width="26" stroke-linecap="round" opacity=".55" ` +
      `filter="${ink.blur(8)}" transform="translate(-8 -14)"/>`,
    at,
  );
}
