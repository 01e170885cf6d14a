/** The pictures of the page around the game: while it loads, while it is paused, and while the device is held upright. */
import { mkdir } from 'node:fs/promises';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { cached } from './cache.ts';
import { ellipse, type Round, smooth } from './kit/curves.ts';
import { faint, group, Ink, place } from './kit/ink.ts';
import { star } from './kit/outlines.ts';
import { rect, shape } from './kit/solid.ts';
import { pimsyCostume } from './pimsy/costume.ts';

interface PagePicture {
  size: readonly [width: number, height: number];
  /**
   * Returns the body of the picture alone. The gradients, filters and clips it asks for gather in
   * `ink`, and the caller has to write them into the same SVG.
   */
  draw(ink: Ink): string;
}

/** Gold and lilac in turn. */
const sparks = (ink: Ink, places: readonly Round[]): string =>
  places.map(([x, y, radius], i) => {
    // The colour goes by the position in the list, gold first, so a spark put in the middle swaps
    // the colours of those after it.
    const fill = ink.radial(x, y, radius, i % 2 ? ['#f1e9ff', '#c3a4ff'] : ['#fff3bf', '#ffc94d']);
    return shape(star(x, y, radius, { inner: .34, points: 4, round: .2, tip: 'c' }), fill);
  }).join('');

const preloader: PagePicture = {
  size: [960, 860],
  draw: (ink) =>
    ink.glow(480, 430, 470, 420, '#d9c6ff', .75) +
    group(pimsyCostume(ink), place(480, 428, 0, 1.72)) +
    sparks(ink, [[90, 200, 34], [868, 160, 40], [160, 90, 20], [60, 560, 22], [905, 520, 26], [790, 60, 18]]),
};

/** The button that starts a level, large: nobody has to read that a tap goes on. */
const playButton = (ink: Ink, x: number, y: number, size: number): string =>
  group(
    ink.glow(0, 26, 150, 140, '#2a1a6a', .5) +
      shape(ellipse(0, 0, 130), ink.linear(0, -130, 0, 130, ['#ffffff', '#dfe6f4'])) +
      ink.soft(ellipse(0, 0, 112), {
        fill: ink.radial(0, 40, 150, ['#7fe04f', '#3cb42e', '#1f8a2a']),
        edge: { colour: '#0e5a1c', width: 10, blur: 4, opacity: .6 },
      }) +
      shape(ellipse(0, -50, 84, 50), ink.linear(0, -100, 0, 0, [[0, '#ffffff', .7], [1, '#ffffff', .05]])) +
      `<path d="${smooth([[-34, -58, 'c'], [-34, 58, 'c'], [66, 0, 'c']])}" ` +
      `fill="#fff" stroke="#fff" stroke-width="18" stroke-linejoin="round"/>`,
    place(x, y, 0, size),
  );

/** One of twelve, from the middle of the picture. */
function ray(index: number): string {
  // A ray takes the middle half of its twelfth of the circle: the first goes from 7.5 to 22.5
  // degrees, the second from 37.5 to 52.5, with gaps as wide as the rays.
  const turns = [.25, .75].map((share) => (index + share) * Math.PI / 6);
  // The farthest corner is about 938 from the middle at 800, 470. With a length of 1200 the
  // straight outer edge of a ray falls outside the picture.
  return `M800 470 ${turns.map((turn) => `L${800 + 1200 * Math.cos(turn)} ${470 + 1200 * Math.sin(turn)}`).join(' ')}Z`;
}

const pause: PagePicture = {
  size: [1600, 960],
  // The rectangle has to cover the whole picture, because this one is saved as a JPEG, which
  // cannot be transparent. The light of the rays fades out at 1000, just beyond the corners.
  draw: (ink) =>
    rect(0, 0, 1600, 960, ink.linear(0, 0, 0, 960, ['#8d6bf0', '#a98bff', '#f3a8d6'])) +
    Array.from({ length: 12 }, (_, i) => shape(ray(i), ink.radial(800, 470, 1000, [[0, '#ffffff', .28], [1, '#ffffff', 0]]))).join('') +
    sparks(ink, [[250, 170, 44], [330, 730, 30], [1340, 200, 52], [1320, 790, 34], [215, 520, 26], [1385, 560, 30], [1120, 120, 24]]) +
    group(pimsyCostume(ink), place(610, 404, 0, 1.28)) +
    playButton(ink, 1020, 420, 1.15),
};

/** A phone lying on its side, 0,0 in its middle. */
const phone = (ink: Ink, screen: string, transform: string): string =>
  group(
    `<rect x="-250" y="-140" width="500" height="280" rx="44" fill="${ink.linear(0, -140, 0, 140, ['#6d5ad0', '#43339a'])}"/>` +
      `<rect x="-214" y="-118" width="428" height="236" rx="22" fill="${ink.linear(0, -118, 0, 118, ['#fff0f6', '#ffd3e6'])}"/>` +
      ink.inside('M-214 -118H214V118H-214Z', screen) +
      `<circle cx="232" cy="0" r="7" fill="#b9a8ff"/>`,
    transform,
  );

const portrait: PagePicture = {
  size: [760, 720],
  // The phone is drawn lying, so -90 stands the faint one upright, with an empty screen. The
  // second comes later and covers part of it: at 1.12 it is 560 wide, from x 180 to 740, where the
  // upright one reaches 310. The arrow leads from the first to the second.
  draw: (ink) =>
    faint(phone(ink, '', place(170, 450, -90)), .35) +
    phone(ink, ink.glow(0, 90, 190, 60, '#c9b2ff', .9) + group(pimsyCostume(ink), place(0, 6, 0, .46)), place(460, 540, 0, 1.12)) +
    `<path d="${smooth([[170, 170], [250, 74], [390, 36], [520, 74], [588, 156]], false)}" ` +
    `fill="none" stroke="#ff86b8" stroke-width="26" stroke-linecap="round"/>` +
    `<path d="M624 214L532 186L620 120Z" fill="#ff86b8" stroke="#ff86b8" stroke-width="18" stroke-linejoin="round"/>`,
};

/**
 * The keys are the names of the written files, and their endings choose the format.
 */
const PICTURES: Record<string, PagePicture> = { 'preloader_pimsy.png': preloader, 'Bg_Pause.jpg': pause, 'portrait.png': portrait };

export async function buildPagePictures(outDir: string, cacheDir: string): Promise<void> {
  await Promise.all([mkdir(outDir, { recursive: true }), mkdir(`${cacheDir}/page`, { recursive: true })]);
  for (const [file, { size: [width, height], draw }] of Object.entries(PICTURES)) {
    // A new one for each picture, so that no definitions of the picture before get into this SVG.
    const ink = new Ink();
    // Must come before the definitions are read, since drawing is what fills them.
    const body = draw(ink);
    const definitions = [...ink.definitions().values()].join('');
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs>${definitions}</defs>${body}</svg>`;
    await cached(`${cacheDir}/page`, `${outDir}/${file}`, svg, async () => {
      // Without the system's fonts the result does not depend on what is installed on the machine.
      const drawn = sharp((await renderAsync(svg, { font: { loadSystemFonts: false } })).asPng());
      // Flattening removes the alpha channel, which JPEG lacks. The PNGs keep their transparency
      // but are reduced to a palette, and dithering hides the steps this leaves in the soft glows.
      return (file.endsWith('.jpg') ? drawn.flatten().jpeg({ quality: 86 }) : drawn.png({ palette: true, dither: .9 })).toBuffer();
    });
  }
}
