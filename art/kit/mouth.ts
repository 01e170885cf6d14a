/** Mouths for every mood, their origin in the middle. */
import { lens, type Point, smooth, symmetric } from './curves.ts';
import { bothSides, type Ink, part, place } from './ink.ts';
import { SKIN, type Skin } from './skin.ts';
import { brush, outline, shape } from './solid.ts';

/**
 * KINDS is a Record over this union, so a name added here without a drawing there fails the type
 * check.
 */
export type MouthKind = 'calm' | 'warm' | 'smile' | 'laugh' | 'wonder' | 'yawn' | 'tense' | 'sob' | 'cry' | 'sleepy';

interface Opening {
  /**
   * Used twice in `open`: as the shape that is filled and as the clip for teeth and tongue.
   */
  path: string;
  /** From where to where it grows lighter within. */
  throat: readonly [top: number, foot: number];
  /**
   * Centred on x = 0; without it `open` returns the bare throat.
   */
  tongue?: readonly [y: number, rx: number, ry: number];
  /** Seen only together with the tongue. */
  teeth?: readonly Point[];
}

/**
 * Paints from back to front: throat, teeth, tongue. Top and foot are heights in the mouth's own
 * units, not shares of the opening, so they have to follow the path when it is moved or made
 * deeper.
 */
function open(ink: Ink, { path, throat: [top, foot], tongue, teeth }: Opening): string {
  const throat = shape(path, ink.linear(0, top, 0, foot, ['#7d1b33', '#b92d47']));
  if (!tongue) return throat;
  const [y, rx, ry] = tongue;
  const red = ink.linear(0, y - ry, 0, y + ry, ['#ff9aa0', '#f0656f']);
  // The clip lets teeth and tongue be drawn larger than the opening. In `smile` the teeth begin at
  // -5, above the corners at -3.5, and the tongue reaches 14.1 although the bowl ends at 10; the
  // excess is cut away.
  return throat +
    ink.inside(path, (teeth ? shape(smooth(teeth), '#fff') : '') + `<ellipse cx="0" cy="${y}" rx="${rx}" ry="${ry}" fill="${red}"/>`);
}

interface Bowl {
  /** Half its width, and half the width of its foot as a share of that. */
  half: number;
  foot?: number;
  top: number;
  /** How far the upper lip and the lower one hang down from the top. */
  dip: number;
  /**
   * Measured from the top like `dip`, not from the lip, so the gap in the middle is `deep` less
   * `dip`: 13.5 - 3 = 10.5 for `smile`. It has to stay the larger of the two, or the lips cross.
   */
  deep: number;
}

/** Open and laughing: a bowl under a soft upper lip. */
function bowl({ half, foot = .62, top, dip, deep }: Bowl): string {
  // Only the right half is listed, beginning and ending on x = 0. For `smile` the lip runs from
  // (0, -.5) by (5.85, -1.1) and (10.92, -3.7) to the corner at (13, -3.5).
  const lip: Point[] = [[0, top + dip], [half * .45, top + dip * .8], [half * .84, top - .2], [half, top]];
  return symmetric([...lip, [half * .94, top + deep * .24], [half * foot, top + deep * .74], [0, top + deep]]);
}

/** The shades in both corners. */
const corners = (ink: Ink, skin: Skin, half: number, y: number): string =>
  bothSides((side) => ink.glow(side * (half + 1.2), y + .4, 3.6, 3.2, skin.deep, .28));

/** The shade that the lower lip throws. */
function below(skin: Skin, half: number, top: number): string {
  const line: Point[] = [[-half, top], [-half * .5, top + .9], [0, top + 1.2], [half * .5, top + .9], [half, top]];
  return brush(line, lens(1.9), skin.deep, { opacity: .4, steps: 12 });
}

/**
 * Each one draws around the origin at full size; `mouth` does the placing. What is added first
 * lies beneath what follows.
 */
const KINDS: Record<MouthKind, (ink: Ink, skin: Skin) => string> = {
  calm(ink, skin) {
    const line: Point[] = [[-13, -2.4], [-6.5, 1.8], [0, 3.2], [6.5, 1.8], [13, -2.4]];
    // The width goes from 1.9 at both ends to 3.6 in the middle, where the sine is 1.
    return brush(line, (along) => 1.9 + 1.7 * Math.sin(Math.PI * along), skin.lip, { steps: 18 }) + corners(ink, skin, 12, -2) +
      below(skin, 4.5, 8.4);
  },
  warm(ink, skin) {
    // The path is kept because the lip line and the opening must share it. The line comes first,
    // so the opening covers whatever part of it falls inside.
    const path = bowl({ half: 13, top: -3.4, dip: 3, deep: 11.5 });
    return outline(path, skin.lip, 2.4, { opacity: .8 }) +
      brush([[-8.5, 6.4], [-4.5, 9.6], [0, 10.6], [4.5, 9.6], [8.5, 6.4]], lens(3.6), skin.lip, { steps: 16 }) +
      open(ink, { path, throat: [-4, 9], tongue: [9, 6.4, 3.2], teeth: [[-13, -6], [0, -1], [13, -6], [9.8, 2], [0, 4], [-9.8, 2]] }) +
      ink.glow(0, 10.4, 3.2, 1, '#fff', .6) + corners(ink, skin, 14, -3.4);
  },
  smile: (ink, skin) =>
    open(ink, {
      path: bowl({ half: 13, top: -3.5, dip: 3, deep: 13.5 }),
      throat: [-4, 10],
      tongue: [9.5, 7.5, 4.6],
      teeth: [[-12, -5], [0, -1], [12, -5], [9, 1.6], [0, 3.4], [-9, 1.6]],
    }) + corners(ink, skin, 13, -3.5) + below(skin, 4.5, 14),
  // The throat's foot at 17 is the bowl's own lowest point, -8 + 25, so the gradient ends just
  // where the opening does.
  laugh: (ink, skin) =>
    open(ink, {
      path: bowl({ half: 18, foot: .68, top: -8, dip: 3.4, deep: 25 }),
      throat: [-8, 17],
      tongue: [13.5, 11, 7.5],
      teeth: [[-18, -10], [0, -5], [18, -10], [13, -1], [0, 1.6], [-13, -1]],
    }) + corners(ink, skin, 18, -8),
  wonder: (ink, skin) =>
    open(ink, {
      path: symmetric([[0, -6.5], [6.8, -3], [7.4, 4], [0, 9.4]]),
      throat: [-6, 9],
      tongue: [7.6, 5, 3.6],
      teeth: [[-8, -8], [8, -8], [5, -3.2], [0, -2.4], [-5, -3.2]],
    }) + below(skin, 4, 13),
  yawn: (ink) =>
    open(ink, {
      path: symmetric([[0, -9], [6.8, -6.4], [9, 1], [7, 8.6], [0, 12]]),
      throat: [-9, 12],
      tongue: [9.6, 6.4, 4.6],
      teeth: [[-8, -11], [8, -11], [5.4, -5.4], [0, -4.4], [-5.4, -5.4]],
    }),
  tense(_, skin) {
    const line: Point[] = [[-12.5, 4], [-8.4, -.6], [-3.8, 2.6], [0, .4], [3.8, 2.6], [8.4, -.6], [12.5, 4]];
    return brush(line, (along) => 2 + 1.4 * Math.sin(Math.PI * along), skin.lip, { steps: 30 }) + below(skin, 4, 8.6);
  },
  sob: (ink, skin) =>
    open(ink, { path: symmetric([[0, -3], [6, -1.2], [11, 5, 'c'], [5, 3.9], [0, 5.4]]), throat: [-4, 6], tongue: [5, 5, 2.6] }) +
    brush([[-6, 8.6], [0, 7.4], [6, 8.6]], lens(2), skin.deep, { opacity: .5, steps: 8 }),
  cry: (ink) =>
    open(ink, {
      path: symmetric([[0, -8.4], [6, -7], [12.5, -1], [15, 12, 'c'], [7.5, 10.6], [0, 12.4]]),
      throat: [-8, 13],
      tongue: [11.5, 8.6, 6],
      teeth: [[-10, -10], [10, -10], [6.5, -3.6], [0, -2.8], [-6.5, -3.6]],
    }),
  // With no tongue given, only the throat is painted and nothing is clipped.
  sleepy: (ink, skin) => open(ink, { path: symmetric([[0, -2.4], [5, 0], [3.6, 4], [0, 5.4]]), throat: [-2, 5] }) + below(skin, 3.6, 9),
};

interface MouthLook {
  x?: number;
  y?: number;
  size?: number;
  skin?: Skin;
  /** Squeezes it sideways, for a turned head. */
  narrow?: number;
}

/**
 * `narrow` acts on the width alone: size .8 with narrow .5 scales by .4 across and .8 down. The
 * shift stands before the scale, so x and y are in the units of the surrounding drawing and do not
 * shrink with the mouth.
 */
export const mouth = (ink: Ink, kind: MouthKind, { x = 0, y = 0, size = 1, skin = SKIN.peach, narrow = 1 }: MouthLook = {}): string =>
  part('mouth', KINDS[kind](ink, skin), place(x, y, 0, size * narrow, size));
