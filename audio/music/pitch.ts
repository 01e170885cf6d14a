const STEPS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** "c5" is 72 and "a4" 69, as MIDI counts; "#" and "b" after the letter raise and lower. */
export function noteNumber(name: string): number {
  const match = /^([a-g])(#|b)?(\d)$/.exec(name);
  if (!match) throw new Error(`"${name}" is no note`);
  const [, letter, sign, octave] = match;
  return 12 * (Number(octave) + 1) + STEPS[letter] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
}

export const hertzOf = (note: number) => 440 * Math.pow(2, (note - 69) / 12);
