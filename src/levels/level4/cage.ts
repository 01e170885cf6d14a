/** The hunter's cage of bamboo. It draws whoever is inside: first Pimsy, and in the end the hunter himself. */
import { hush } from '../../controller/state.ts';
import type { Frames } from '../../kit/definition.ts';
import { define, type Drawn } from '../../library/define.ts';
import type { ClipName } from '../../library/names.ts';
import { place, shownOn } from '../../library/places.ts';
import { stateClip } from '../../library/states.ts';

const BACK = place('_466', -114.4, -179.8);
const BARS = [place('_468', -116.6, -40.9), place('_469', -84.5, -136.1)];
const DOOR = {
  shut: place('_467', -68.3, -29.1, [.99, .826]),
  open: place('_467', -120, -14, [.42, .826], { skew: [0, -14.5] }),
};

/** For pictures of it. */
export const cageWith = (door: keyof typeof DOOR, ...inside: readonly Drawn[]) => ({ parts: [DOOR[door], ...BARS, ...inside, BACK] });
export const pimsyInside = (of: ClipName): Drawn => place(of, 1, 30, .404);

const STANDING: Frames = [0, 9];

define({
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
    ['cageliam', place('Mc_boy_sobbingcopy', 7, 39, .581, { mirror: true })],
    ['blank'],
  ], {
    over: [
      { ...place('hit', 1, 30, [.789, .536]), name: 'pimsyhit', on: STANDING },
      { ...DOOR.shut, on: [[0, 0], [2, 7], [9, 9]] },
      { ...DOOR.open, on: [[1, 1], [8, 8]] },
      ...shownOn(STANDING, ...BARS),
    ],
    under: [place('shadow000', 1, 120, .404, { on: [2, 7] }), ...shownOn(STANDING, BACK, place('_32', -118, 104, [1.35, .9]))],
  }),
});
