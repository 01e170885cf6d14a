/** The hunter's cage of bamboo. It draws whoever is inside: first Pimsy, and in the end the hunter himself. */
import { hush } from '../../controller/state.ts';
import type { Clip } from '../../kit/clip.ts';
import type { Frames, Key } from '../../kit/definition.ts';
import { define, type Drawn } from '../../library/define.ts';
import { boxed, type Boxes, hinged } from '../../library/fitted.ts';
import { bothScales, degreesOf, radians } from '../../library/geometry.ts';
import type { ClipName } from '../../library/names.ts';
import { place, shownOn } from '../../library/places.ts';
import { stateClip } from '../../library/states.ts';

/** From the middle of the door. On its wheels it is high enough for the prisoner to be seen over the dancers' heads. */
export const CAGE = { floor: 94, wheels: { x: 56, y: 130, radius: 26 } };
export const CAGE_BOXES = {
  _466: [-125, -158, 250, 328], // back and roof
  _467: [-70, -96, 140, 192], // door
  _468: [-115, -128, 230, 41], // eaves
  _469: [-85, -108, 170, 268], // posts and wheels
} satisfies Boxes;
const { shown } = boxed(CAGE_BOXES);

const HINGE = -69;
const LEAF: Drawn = { ...hinged(shown('_467'), [HINGE, 0]), x: HINGE, y: 0 };

/** The door, turned towards the audience by so many degrees. */
function swung(degrees: number): Key {
  const [across, down] = bothScales(LEAF.scale);
  const [aside, lower] = [Math.cos(radians(degrees)), .13 * Math.sin(radians(degrees))];
  return { scale: [across * Math.hypot(aside, lower), down], skew: [0, degreesOf(Math.atan2(lower, aside))] };
}

/** By frame. Either way it bounces a little. */
const OPENING = [14, 36, 60, 90, 107, 115, 116, 112, 109];
const SHUTTING = [98, 70, 36, 0, 16, 20, 12, 0];

const swinging = (way: readonly number[]) => ({
  frames: way.length,
  scripts: { 0: (me: Clip) => me.play(), [way.length - 1]: (me: Clip) => me.stop() },
  parts: [{ ...LEAF, jump: way.map(swung) }],
});

/** For pictures of it. */
export const cageWith = (door: 'shut' | 'open', ...inside: readonly Drawn[]) => ({
  parts: [shown('_468'), { ...LEAF, ...swung((door === 'open' ? OPENING : SHUTTING).at(-1)!) }, shown('_469'), ...inside, shown('_466')],
});
/** Turned to where her friends come from. */
export const pimsyInside = (of: ClipName): Drawn => place(of, 0, -4, .404, { mirror: true });

/** The states that have no label. */
export const CAGE_STATE = { shut: 0, open: 1, withPimsy: 2 } as const;
const STANDING: Frames = [0, 9];

define({
  openingCageDoor: swinging(OPENING),
  shuttingCageDoor: swinging(SHUTTING),
  cage: stateClip([
    [''], // shut
    [''], // open
    ['', pimsyInside('bodyBabywatchtenseshoe'), () => hush('sobbingSND')],
    ['pimsylaugh', pimsyInside('bodyBabylooklionhappy')],
    ['pimsynormal', pimsyInside('bodyBabynormalwithshoe'), () => hush('clapSND', 'laughSND')],
    ['pimsyclap', pimsyInside('bodyBabyclapingwithshoe')],
    ['lookleft', pimsyInside('bodyBabynormalwithshoelooklft')],
    ['', pimsyInside('bodyBabyclapingwithshoe')],
    ['cageopen', pimsyInside('Mc_Babyincage')],
    ['cageliam', place('Mc_boy_sobbingcopy', 7, 6, .56, { mirror: true })],
    ['blank'],
  ], {
    over: [
      { ...place('hit', 0, 0, [.9, .6]), name: 'pimsyhit', on: STANDING },
      ...shownOn(STANDING, shown('_468')),
      { of: 'shuttingCageDoor', on: [[0, 0], [2, 7], [9, 9]] },
      { of: 'openingCageDoor', on: [[1, 1], [8, 8]] },
      ...shownOn(STANDING, shown('_469')),
    ],
    under: [place('shadow000', 0, 86, .404, { on: [2, 7] }), ...shownOn(STANDING, shown('_466'))],
  }),
});
