/** Figures hold together while they move: no limb comes off at any extreme. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { drawnPixels, newCamera } from '../tools/camera.ts';
import { loadPictures } from '../tools/headless.ts';
import { resetScore } from '../src/controller/state.ts';
import '../src/game.ts';
import './strict.ts';
import { clipNames, create, createClip, definitionOf } from '../src/kit/library.ts';
import type { Stage } from '../src/kit/stage.ts';

before(() => loadPictures());

interface Bodies {
  /**
   * Matched against the names of all clips, so a new body with a fitting name is tested without
   * being listed.
   */
  like: RegExp;
  /** Streams of tears, bubbles and thoughts stand apart from their figure. */
  unlike?: RegExp;
  /** How large they are drawn, and how high their middle lies in their own measure. */
  scale: number;
  middle: number;
  /**
   * How many ticks are played. Pieces are counted at ticks 1, 7, 13 and so on, so 13 gives three
   * looks and 19 gives four.
   */
  ticks: number;
}

/**
 * One test for each entry, named by its key. The bodies of an entry share a measure, so one scale
 * and one middle fit them all into the same picture.
 */
const BODIES: Readonly<Record<string, Bodies>> = {
  'Pimsy in her dress': {
    like: /^(bodyBaby(normal|happy|watchtense|sobbing|laugh|claping)$|Babystnd34\w*copy$|Babysit(?!chair))/,
    unlike: /cry|think|say/,
    scale: .5,
    middle: 10,
    ticks: 13,
  },
  'Pimsy dressed up, thinking': {
    like: /^bodyBaby(elecos|normalinelecos|lioncos|lionlaugh|tigcos|lookatanimal|thinking$)/,
    scale: .5,
    middle: 20,
    ticks: 19,
  },
  'Pimsy on the title screen': { like: /^bodyBabynormalapplylipstickcopy2$/, scale: .48, middle: 0, ticks: 95 },
  'Pimsy pointing': { like: /^bodyBabyshowearings$/, scale: .5, middle: 20, ticks: 73 },
  'Pimsy getting ready': {
    like: /^bodyBaby(\w+(robe|OPHcopy|comb|combhair|hband|hairband|final_1)|backaskribbon|backnormal1copy2?)$/,
    unlike: /cry|finalOPH|haircomb/,
    scale: .48,
    middle: 0,
    ticks: 13,
  },
  'Pimsy in the close-up': {
    like: /^bodyBaby(normal|happy|watchtense|sobbing|laugh)(with)?(eyelid|neckless|earr?ings|bracelet|tatt?oo?)(_1)?$/,
    scale: .48,
    middle: 0,
    ticks: 13,
  },
  'Pimsy at her table': {
    like: /^bodyBabynormal(lookmom|looktop|think|readyandrecalling|doll|dollthink|feedmilk)$/,
    scale: .5,
    middle: 20,
    ticks: 13,
  },
  'Pimsy in the craft room': { like: /^Babystnd34(normal|laugh|watch|tense|sobing)$/, scale: .5, middle: 10, ticks: 13 },
  'the bunny and the doll': { like: /^(Mc_rabbitstnd_narmal|doll111(cry)?)$/, scale: .45, middle: 0, ticks: 13 },
  'Pimsy in crib and high chair': {
    like: /^Babystnd34(\w+(bathrobe|chair)|normal(readscript|lookmom))$/,
    unlike: /cry/,
    scale: .5,
    middle: 20,
    ticks: 13,
  },
  'Pimsy eating': { like: /^Babysitchaireategg$/, scale: .5, middle: 20, ticks: 31 },
  'her mother with breakfast': { like: /^momcome(withtray\w*|laughing)$/, scale: .36, middle: 70, ticks: 19 },
  'her mother at home': { like: /^mom(normal|think|laughing)$/, scale: .36, middle: 70, ticks: 22 },
  'Pimsy being measured': { like: /^bodyBabyhandup$/, scale: .5, middle: 20, ticks: 82 },
  'her mother in the shop': { like: /^mom(front(normal|laugh|lookdown|MOMSCARED)|lookpimsy)$/, scale: 1, middle: 5, ticks: 20 },
  'her mother with the list': { like: /^momremovelistformbagcopy$/, scale: 1, middle: 5, ticks: 76 },
  'her mother with the card': { like: /^momremovecardformbagcopy2sdf$/, scale: 1, middle: 5, ticks: 28 },
  Jake: { like: /^(jake(normal|tence|sobbing|watch)|mc_new_bay_)/, unlike: /throwrope$/, scale: .5, middle: 105, ticks: 19 },
  Liam: { like: /^Mc_boy_(normal|tence|sobbing|think|walking|liamopen|laying)/, scale: .65, middle: -10, ticks: 19 },
  'Liam getting up': { like: /^Mc_boy_ropeinhisleg$/, scale: .65, middle: -10, ticks: 13 },
  'Pimsy in the play': {
    like: /^(bodyBaby(normalscarring|looklionhappy|normalwithshoelooklft|(happy|claping)withshoe)|pushingAtTheNet)$/,
    scale: .48,
    middle: 0,
    ticks: 13,
  },
  Jas: { like: /^J_/, unlike: /say/i, scale: .7, middle: -15, ticks: 13 },
  Mia: { like: /^vina(normal|happy|watch|sad|sobbing|gossip|scard|clap)/, unlike: /FLYING/, scale: .7, middle: -10, ticks: 19 },
  Layla: { like: /^L_/, unlike: /say/, scale: .65, middle: -25, ticks: 19 },
  Akito: { like: /^Japni_(normal|tense|sobbing|sad|scared|clap|read)/, scale: .7, middle: -20, ticks: 19 },
};

for (const [who, { like, unlike, ...view }] of Object.entries(BODIES)) {
  test(who, () => {
    const bodies = clipNames().filter((name) => like.test(name) && !unlike?.test(name));
    // Without this a pattern that no longer fits any name would pass, having tested nothing.
    assert.ok(bodies.length, `no body is named like ${like}`);
    for (const body of bodies) assert.deepEqual(fallsApart(body, view), [], body);
  });
}

// Compares where the drawing lies as a whole, not its outline: arms may swing, but the middle may
// move less than 12 points of the figure's own measure.
test('Pimsy dances on the spot where she has stood', () => {
  for (const [states, standing] of [['Mc_Babysitonchaircopy', 'Expnormalshoe'], ['Mc_Babystep4', 'normal']] as const) {
    const [before, dancing] = [standing, 'dance'].map((label) => middleOf(states, label));
    assert.ok(Math.hypot(before!.x - dancing!.x, before!.y - dancing!.y) < 12, states);
  }
});

/** The middle of all that a state shows. */
function middleOf(states: string, label: string): { x: number; y: number } {
  // At a scale of .2 the 200 pixels span 1000 points, from -500 to 500 around the clip's origin.
  const [size, scale] = [200, .2];
  const camera = newCamera({ width: size, height: size, x: size / 2, y: size / 2, scale });
  camera.addChild(createClip(states)).gotoAndStop(label);
  camera.draw();
  const drawn = drawnPixels(camera, 100);
  // Turns pixels back into the clip's points. The result is counted from the picture's corner and
  // not from the origin, but that shift is the same for both states and falls out of their
  // difference. If nothing is drawn the mean is NaN, and the comparison with 12 fails.
  const mean = (of: (pixel: number) => number): number => drawn.reduce((sum, pixel) => sum + of(pixel), 0) / drawn.length / scale;
  return { x: mean((pixel) => pixel % size), y: mean((pixel) => Math.floor(pixel / size)) };
}

test('Pimsy has legs in every state, whether the body brings them or the place', () => {
  // In points below the figure's origin. The camera is a single row of pixels at just this height,
  // 60 points to either side, so whatever is drawn in it must be a leg.
  const BELOW_THE_HEM = 143;
  for (const name of ['Mc_BabystandingSTEP02', 'Mc_Babysitonchair', 'Mc_Babysitonchaircopy', 'Mc_Babysitonchaircopy3']) {
    const { frames = 1, labels } = definitionOf(name)!;
    for (let frame = 0; frame < frames; frame++) {
      const camera = newCamera({ width: 120, height: 1, x: 60, y: -BELOW_THE_HEM });
      // A new clip for each frame, so that nothing from the frame before can stand in for missing
      // legs.
      const pimsy = camera.addChild(createClip(name));
      camera.tick(0);
      pimsy.gotoAndStop(frame);
      camera.tick(1000 / 24);
      // Works both ways: every frame must draw something in the row, except the one labelled
      // blank, which must draw nothing.
      assert.equal(drawnPixels(camera, 240).length > 0, frame !== labels!.blank, `${name} ${frame}`);
    }
  }
});

/** The ticks at which more than one piece is drawn. */
function fallsApart(body: string, { scale, middle, ticks }: Pick<Bodies, 'scale' | 'middle' | 'ticks'>): number[] {
  resetScore(); // counted loops begin with their first pass
  // Brings the figure's middle to the centre of the picture. With a middle of 20 and a scale of .5
  // the origin goes to 110, and 110 + 20 * .5 is 120.
  const camera = newCamera({ width: 240, height: 240, x: 120, y: 120 - middle * scale, scale });
  camera.addChild(create(body));
  const apart: number[] = [];
  for (let tick = 1; tick <= ticks; tick++) {
    camera.tick((tick * 1000) / 24);
    // Every tick is played, since the movement builds up from one to the next, but only each sixth
    // is examined. No piece at all counts as a fault too, so a body that draws nothing does not
    // pass.
    if (tick % 6 === 1 && pieces(camera) !== 1) apart.push(tick);
  }
  return apart;
}

/** How many separate pieces are drawn. */
function pieces(camera: Stage): number {
  const { width } = camera.canvas!;
  // The pixels not yet given to a piece. Those taken on the way are deleted, and the loop over the
  // set then passes them by, so each piece is started from just once.
  const open = new Set(drawnPixels(camera, 100));
  const sizes: number[] = [];
  for (const start of open) {
    const way = [start];
    open.delete(start);
    // The list grows while it is walked through, and the loop goes on to what was added. It ends
    // when no neighbour is left.
    for (const at of way) {
      // Deleting tells whether the pixel was still open, so checking and taking are one step and
      // none is taken twice. Only the four direct neighbours count: pixels that touch at a corner
      // are separate.
      for (const next of [at - 1, at + 1, at - width, at + width]) if (open.delete(next)) way.push(next);
    }
    sizes.push(way.length);
  }
  // Specks of up to three pixels are left out. Sizes of 5000, 3 and 2 make one piece, while 5000
  // and 4 make two.
  return sizes.filter((size) => size > 3).length;
}
