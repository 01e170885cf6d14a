/** Layla's plush baby, about its middle. It is redder than she is, so that it shows in her arms, and fits into her pouch. */
import { ellipse, smooth, symmetric, taper } from '../kit/curves.ts';
import { type Cloth, group, type Ink, place, withMirrorImage } from '../kit/ink.ts';
import { dot, even, shape, solid } from '../kit/solid.ts';
import { hoodEye } from './costumes.ts';

const RUSSET: Cloth = { light: '#ffbe8a', base: '#ea8a4c', shade: '#cc6630', deep: '#86391a' };
const BOW: Cloth = { light: '#9af2e4', base: '#35cfc0', shade: '#1aa6a4', deep: '#0d6f78' };
const CREAM = '#fff3de';

/** All is drawn about its neck, which lies so far below its middle. */
const NECK = 10;

function head(ink: Ink): string {
  const ear = solid(ink, symmetric([[0, -36], [6.4, -27], [8.6, -12], [5, 4], [0, 7]]), RUSSET) +
    shape(symmetric([[0, -29], [3.6, -22], [4.6, -11], [0, 0]]), '#ffc9bd');
  return withMirrorImage(group(ear, place(-12, -33, -16))) +
    solid(ink, symmetric([[0, -39], [15, -35], [23, -22], [22, -9], [12, 0], [0, 2]]), RUSSET) +
    shape(ellipse(0, -8, 11.6, 8.6), CREAM) + withMirrorImage(ink.glow(-16.6, -10, 6, 4.6, '#ff6f78', .8)) +
    hoodEye(-10.6, -20, .64) + hoodEye(10.6, -20, .64) +
    shape(ellipse(0, -12.4, 4.2, 3), '#4c2a22') + dot(-1, -13.4, .9, '#c9a79c') + even([[-5, -6.6], [0, -3.8], [5, -6.6]], 1.7, '#8a4326');
}

export function joey(ink: Ink): string {
  const tail = solid(ink, taper([[8, 32], [21, 31], [27, 19]], (along) => 13 - 9 * along), RUSSET);
  const body = solid(ink, symmetric([[0, -4], [11, 0], [16, 16], [18, 32], [11, 42], [0, 43]]), RUSSET) +
    shape(ellipse(0, 25, 10, 14), CREAM);
  const foot = group(solid(ink, ellipse(0, 0, 10, 6), RUSSET), place(-11, 41, -14));
  const paw = solid(ink, taper([[-13, 5], [-15, 11], [-9, 16]], () => 8), RUSSET);
  const bow = withMirrorImage(solid(ink, smooth([[0, 3, 'c'], [-9, -1.6], [-11, 3], [-9, 8]]), BOW)) + solid(ink, ellipse(0, 3, 3), BOW);
  return group(tail + body + withMirrorImage(foot + paw) + head(ink) + bow, place(0, NECK));
}
