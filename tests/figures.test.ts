/** Figures hold together while they move: no limb comes off at any extreme. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import { resetScore } from '../src/controller/state.ts';
import '../src/game.ts';
import './strict.ts';
import { canvases } from '../src/kit/canvases.ts';
import { clipNames, create, createClip, definitionOf } from '../src/kit/library.ts';
import { Stage } from '../src/kit/stage.ts';

before(() => loadPictures());

interface Bodies {
  like: RegExp;
  /** Streams of tears, bubbles and thoughts stand apart from their figure. */
  unlike?: RegExp;
  count: number;
  /** How large they are drawn, and how high their middle lies in their own measure. */
  scale: number;
  middle: number;
  ticks: number;
}

const BODIES: Readonly<Record<string, Bodies>> = {
  'Pimsy in her dress': {
    like: /^(bodyBaby(normal|happy|watchtense|sobbing|laugh|claping)$|Babystnd34\w*copy$|Babysit(?!chair))/,
    unlike: /cry|think|say/,
    count: 17,
    scale: .5,
    middle: 10,
    ticks: 13,
  },
  'Pimsy dressed up, thinking': {
    like: /^bodyBaby(elecos|normalinelecos|lioncos|lionlaugh|tigcos|lookatanimal|thinking$)/,
    count: 12,
    scale: .5,
    middle: 20,
    ticks: 19,
  },
  'Pimsy on the title screen': { like: /^bodyBabynormalapplylipstickcopy2$/, count: 1, scale: .48, middle: 0, ticks: 95 },
  'Pimsy pointing': { like: /^bodyBabyshowearings$/, count: 1, scale: .5, middle: 20, ticks: 73 },
  'Pimsy getting ready': {
    like: /^bodyBaby(\w+(robe|OPHcopy|comb|combhair|hband|hairband|final_1)|backaskribbon|backnormal1copy2?)$/,
    unlike: /cry|finalOPH|haircomb/,
    count: 22,
    scale: .48,
    middle: 0,
    ticks: 13,
  },
  'Pimsy in the close-up': {
    like: /^bodyBaby(normal|happy|watchtense|sobbing|laugh)(with)?(eyelid|neckless|earr?ings|bracelet|tatt?oo?)(_1)?$/,
    count: 22,
    scale: .48,
    middle: 0,
    ticks: 13,
  },
  'Pimsy at her table': {
    like: /^bodyBabynormal(lookmom|looktop|think|readyandrecalling|doll|dollthink|feedmilk)$/,
    count: 7,
    scale: .5,
    middle: 20,
    ticks: 13,
  },
  'Pimsy in the craft room': { like: /^Babystnd34(normal|laugh|watch|tense|sobing)$/, count: 5, scale: .5, middle: 10, ticks: 13 },
  'the bunny and the doll': { like: /^(Mc_rabbitstnd_narmal|doll111(cry)?)$/, count: 3, scale: .45, middle: 0, ticks: 13 },
  'Pimsy in crib and high chair': {
    like: /^Babystnd34(\w+(bathrobe|chair)|normal(readscript|lookmom))$/,
    unlike: /cry/,
    count: 12,
    scale: .5,
    middle: 20,
    ticks: 13,
  },
  'Pimsy eating': { like: /^Babysitchaireategg$/, count: 1, scale: .5, middle: 20, ticks: 31 },
  'her mother with breakfast': { like: /^momcome(withtray\w*|laughing)$/, count: 3, scale: .36, middle: 70, ticks: 19 },
  'her mother at home': { like: /^mom(normal|think|laughing)$/, count: 3, scale: .36, middle: 70, ticks: 22 },
  'Pimsy being measured': { like: /^bodyBabyhandup$/, count: 1, scale: .5, middle: 20, ticks: 82 },
  'her mother in the shop': { like: /^mom(front(normal|laugh|lookdown|MOMSCARED)|lookpimsy)$/, count: 5, scale: 1, middle: 5, ticks: 20 },
  'her mother with the list': { like: /^momremovelistformbagcopy$/, count: 1, scale: 1, middle: 5, ticks: 76 },
  'her mother with the card': { like: /^momremovecardformbagcopy2sdf$/, count: 1, scale: 1, middle: 5, ticks: 28 },
  Jake: {
    like: /^(jake(normal|tence|sobbing|watch)|mc_new_bay_)/,
    unlike: /throwrope$/,
    count: 16,
    scale: .5,
    middle: 105,
    ticks: 19,
  },
  Liam: { like: /^Mc_boy_(normal|tence|sobbing|think|walking|liamopen|laying)/, count: 14, scale: .65, middle: -10, ticks: 19 },
  'Liam getting up': { like: /^Mc_boy_ropeinhisleg$/, count: 1, scale: .65, middle: -10, ticks: 13 },
  'Pimsy in the play': {
    like: /^(bodyBaby(normalscarring|looklionhappy|normalwithshoelooklft|(happy|claping)withshoe)|pushingAtTheNet)$/,
    count: 6,
    scale: .48,
    middle: 0,
    ticks: 13,
  },
  Jas: { like: /^J_/, unlike: /say/i, count: 12, scale: .7, middle: -15, ticks: 13 },
  Mia: { like: /^vina(normal|happy|watch|sad|sobbing|gossip|scard|clap)/, unlike: /FLYING/, count: 10, scale: .7, middle: -10, ticks: 19 },
  Layla: { like: /^L_/, unlike: /say/, count: 16, scale: .65, middle: -25, ticks: 19 },
  Akito: { like: /^Japni_(normal|tense|sobbing|sad|scared|clap|read)/, count: 9, scale: .7, middle: -20, ticks: 19 },
};

for (const [who, { like, unlike, count, ...view }] of Object.entries(BODIES)) {
  test(who, () => {
    const bodies = clipNames().filter((name) => like.test(name) && !unlike?.test(name));
    assert.equal(bodies.length, count, bodies.join(' '));
    for (const body of bodies) assert.deepEqual(fallsApart(body, view), [], body);
  });
}

test('Pimsy dances on the spot where she has stood', () => {
  for (const [states, standing] of [['Mc_Babysitonchaircopy', 'Expnormalshoe'], ['Mc_Babystep4', 'normal']] as const) {
    const [before, dancing] = [standing, 'dance'].map((label) => middleOf(states, label));
    assert.ok(Math.hypot(before!.x - dancing!.x, before!.y - dancing!.y) < 12, states);
  }
});

/** The middle of all that a state shows. */
function middleOf(states: string, label: string): { x: number; y: number } {
  const [size, scale] = [200, .2];
  const canvas = canvases.make(size, size);
  const stage = Object.assign(new Stage(canvas), { x: size / 2, y: size / 2, scaleX: scale, scaleY: scale });
  stage.addChild(createClip(states)).gotoAndStop(label);
  stage.draw();
  const { data } = canvas.getContext('2d')!.getImageData(0, 0, size, size);
  const drawn = Array.from({ length: size * size }, (_, pixel) => pixel).filter((pixel) => data[pixel * 4 + 3]! > 100);
  const mean = (of: (pixel: number) => number): number => drawn.reduce((sum, pixel) => sum + of(pixel), 0) / drawn.length / scale;
  return { x: mean((pixel) => pixel % size), y: mean((pixel) => Math.floor(pixel / size)) };
}

test('Pimsy has legs in every state, whether the body brings them or the place', () => {
  const BELOW_THE_HEM = 143;
  for (const name of ['Mc_BabystandingSTEP02', 'Mc_Babysitonchair', 'Mc_Babysitonchaircopy', 'Mc_Babysitonchaircopy3']) {
    const { frames = 1, labels } = definitionOf(name)!;
    for (let frame = 0; frame < frames; frame++) {
      const canvas = canvases.make(120, 1);
      const stage = Object.assign(new Stage(canvas), { x: 60, y: -BELOW_THE_HEM });
      const pimsy = createClip(name);
      stage.addChild(pimsy);
      stage.tick(0);
      pimsy.gotoAndStop(frame);
      stage.tick(1000 / 24);
      const solid = canvas.getContext('2d')!.getImageData(0, 0, 120, 1).data.some((value, index) => index % 4 === 3 && value > 240);
      assert.equal(solid, frame !== labels!.blank, `${name} ${frame}`);
    }
  }
});

/** The ticks at which more than one piece is drawn. */
function fallsApart(body: string, { scale, middle, ticks }: Pick<Bodies, 'scale' | 'middle' | 'ticks'>): number[] {
  resetScore(); // counted loops begin with their first pass
  const canvas = canvases.make(240, 240);
  const stage = new Stage(canvas);
  Object.assign(stage, { x: 120, y: 120 - middle * scale, scaleX: scale, scaleY: scale });
  stage.addChild(create(body));
  const apart: number[] = [];
  for (let tick = 1; tick <= ticks; tick++) {
    stage.tick((tick * 1000) / 24);
    if (tick % 6 === 1 && pieces(canvas) !== 1) apart.push(tick);
  }
  return apart;
}

/** How many separate pieces are drawn. */
function pieces(canvas: HTMLCanvasElement): number {
  const { width, height } = canvas;
  const { data } = canvas.getContext('2d')!.getImageData(0, 0, width, height);
  const open = new Set<number>();
  for (let i = 0; i < width * height; i++) if (data[i * 4 + 3]! > 100) open.add(i);
  const sizes: number[] = [];
  for (const start of open) {
    const way = [start];
    open.delete(start);
    for (const at of way) {
      for (const next of [at - 1, at + 1, at - width, at + width]) if (open.delete(next)) way.push(next);
    }
    sizes.push(way.length);
  }
  return sizes.filter((size) => size > 3).length;
}
