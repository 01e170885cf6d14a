/**
 * The scripted player plays a level, and the stage is photographed: each request, the carrying, and moments of the act
 * that follows. The contact sheets are how a level is looked at.
 *
 *   npm run film -- LEVEL [--steps 9-11] [--moments 6] [--box x,y,width,height] [--scale 0.75] [--seed 1] [--wait 0] [--bare] [--out folder]
 *
 * `--box` is the piece of the stage to show, `--seed` chooses among the orders of what is asked at random, `--wait` is
 * how many seconds the child hesitates before each press, and `--bare` leaves the requests out of the captions.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { presentLevel } from '../src/controller/levels.ts';
import { game } from '../src/controller/state.ts';
import '../src/game.ts';
import { play } from '../tests/player.ts';
import { inLevel, seeded, type TestWorld, TICK } from '../tests/world.ts';
import { assets } from './build.ts';
import { newCamera } from './camera.ts';
import { contactSheet, type Photo } from './contact-sheet.ts';
import { loadPictures } from './headless.ts';

const { values, positionals: [level] } = parseArgs({
  allowPositionals: true,
  options: {
    steps: { type: 'string', default: '0-999' },
    moments: { type: 'string', default: '6' },
    box: { type: 'string', default: '0,0,800,480' },
    scale: { type: 'string', default: '0.75' },
    seed: { type: 'string', default: '1' },
    wait: { type: 'string', default: '0' },
    bare: { type: 'boolean' },
    out: { type: 'string', short: 'o', default: '.cache/film' },
  },
});
if (!level) {
  console.error(
    'npm run film -- LEVEL [--steps 9-11] [--moments 6] [--box x,y,width,height] [--scale 0.75] [--seed 1] [--wait 0] [--bare] [--out folder]',
  );
  process.exit(1);
}

const [first = 0, last = first] = values.steps.split('-').map(Number);
const [left = 0, top = 0, width = 800, height = 480] = values.box.split(',').map((number) => Number(number) * Number(values.scale));
const SHEET = { width: 1300, height: 1100 };

/** From one request to the next, in ticks. Step 0 is the level's opening. */
interface Step {
  request: string;
  from: number;
  /** Its presses: a tap, or a pick and a drop. */
  presses: number[];
}

/** Plays the level; `look` is called after every tick, and once more before each press. */
async function run(look: (world: TestWorld, tick: number, pressing: boolean) => void, warn = (_fault: unknown) => {}) {
  Math.random = seeded(Number(values.seed));
  const steps: Step[] = [{ request: 'opening', from: 0, presses: [] }];
  const world = inLevel(Number(level));
  let tick = 0;
  const pass = (span: number): void => {
    for (const end = tick + Math.round(span / TICK); tick < end; look(world, ++tick, false)) world.ticks(1);
  };
  await play({ ...world, pass }, presentLevel(), {
    patience: 40,
    complain: ({ message }) => warn(message.split('\n')[0]),
    before(story, place) {
      pass(Number(values.wait) * 1000);
      if (steps.length === story.length) steps.push({ request: story.at(-1)!, from: tick, presses: [] });
      steps.at(-1)!.presses.push(tick);
      const { pointer } = world.stage;
      if (place) world.stage.pointerMove((pointer.x + place.x) / 2, (pointer.y + place.y) / 2);
      look(world, tick, true);
    },
  }).catch(warn);
  return { steps, end: tick };
}

function photograph({ stage, root }: TestWorld, caption: string): Photo {
  const camera = newCamera({ width, height, x: -left, y: -top, scale: Number(values.scale) });
  game.currentStep!.bighand.visible = false; // as under a finger
  camera.addChild(root);
  camera.draw();
  stage.addChild(root);
  return { canvas: camera.canvas!, caption };
}

await assets();
await loadPictures();

// A rehearsal tells how long each act is, so that the photos can be spread evenly over it.
const { steps, end } = await run(() => {}, console.warn);
if (first >= steps.length) console.warn(`Level ${level} was played only as far as step ${steps.length - 1}`);
const captions = new Map<string, string>();
steps.forEach(({ request, from, presses }, number) => {
  if (number < first || number > last) return;
  const title = values.bare ? `${number}` : `${number} ${request}`;
  const [start, stop] = [presses.at(-1) ?? from, steps[number + 1]?.from ?? end];
  const moments = Number(values.moments) - presses.length;
  for (const tick of presses) captions.set(`${tick} true`, title);
  for (let i = 0; i < moments; i++) {
    const since = Math.ceil(((i + 0.5) * (stop - start)) / moments);
    captions.set(`${start + since} false`, `${title} +${since}`);
  }
});

const photos: Photo[] = [];
await run((world, tick, pressing) => {
  const caption = captions.get(`${tick} ${pressing}`);
  if (caption) photos.push(photograph(world, caption));
});

mkdirSync(values.out, { recursive: true });
for (const old of readdirSync(values.out)) if (old.startsWith(`level${level}-`)) rmSync(`${values.out}/${old}`);
const columns = Math.max(1, Math.floor(SHEET.width / width));
const perSheet = columns * Math.max(1, Math.floor(SHEET.height / height));
for (let i = 0; i < photos.length; i += perSheet) {
  const sheet = photos.slice(i, i + perSheet);
  const file = `${values.out}/level${level}-${String(i / perSheet + 1).padStart(2, '0')}.png`;
  writeFileSync(file, contactSheet(sheet, { left: 0, top: 0, right: width, bottom: height }, columns));
  console.log(`${file}: ${sheet[0]!.caption} to ${sheet.at(-1)!.caption}`);
}
process.exit(); // the game's timers would wait for an ad
