/** The stage of the play. Everybody has a figure of their own at each place where they appear; all but the five at the back wait unseen. */
import { define, type Drawn } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import { area, foremost, place } from '../../library/places.ts';
import { COIL, JAKE_ON_THE_ROCK, LIAM_IN_CAMP } from './camp.ts';
import { named } from './cast.ts';
import { JAS_PLACES, MIA_PLACES } from './pair.ts';

/** Each takes presses only during its own step, for they lie over the figures. */
const spots = [
  named('dropall', area(100, 271, 480, 445)),
  named('pickall', { of: 'seatedFriends' }),
  named('dropakito3', area(590, 357, 735, 460)),
  named('dropjake3', area(470, 230, 595, 445)),
  named('dropjas4', area(190, 300, 315, 455)),
  named('droplayla4', area(65, 300, 200, 455)),
  named('cagehit', area(205, 70, 395, 360)),
  named('dropliam2', area(520, 272, 641, 434)),
  named('droppimsy2', area(349, 274, 470, 436)),
  named('droplayla1', area(141, 140, 253, 330)),
  named('clickkang', area(379, 329, 437, 397)),
  named('dropchar', area(315, 238, 470, 459)),
];

const theatre = [
  place('s4bg1', 0, 0), // the frame of the stage, with its footlights
  named('curtain', place('curtain', 400, 241)),
];

/** Behind the children, so that their faces stay bright. */
const weather = [
  named('thunder2', place('lightning01', 360, 122, .46, { turn: -30 })),
  named('thunder1', place('lightning01', 500, 124, .46, { mirror: true, turn: 30 })),
  named('rain', place('rain', 0, 0)),
  place('light', 409.2, 142),
];

const figure = (of: SymbolName, mirror?: true) => (x: number, y: number, scale: number): Drawn => place(of, x, y, scale, { mirror });
const pimsy = figure('Mc_Babystep4');
const jas = figure('Jasmine', true);
const layla = figure('Layla', true);
const akito = figure('Mc_Japnijboystep4e', true);
const jakeWithRope = figure('jakerescusepimsy', true);
const liam = figure('Liam');

const inFront = [
  named('jas2', { of: 'Jasmine', ...JAS_PLACES.front, mirror: true }),
  named('pimsy2', place('Mc_Babycentrestage', 405.1, 343.1, .502)),
  named('layla2', layla(400, 337, .751)),
  named('pimsy3', pimsy(424, 338, .49)),
];

const rally = [
  named('mia2', place('Mc_vina', 430, 336, .61, { mirror: true })),
  named('akito4', akito(128, 339, .62)),
  named('jas5', jas(328, 336, .6)),
  named('layla5', layla(230, 336, .62)),
];

const finale = [
  named('layla4', layla(128, 334, .7)),
  named('jas4', jas(246, 338, .67)),
  named('akito3', akito(664, 350, .68)),
  named('jake3', jakeWithRope(826, 354, 1.12)),
  named('pimsy4', pimsy(392, 342, .51)), // her spread fan goes behind her neighbours' faces
];

/** The three who are carried to the finale wait at the back, clear of the spots where they are put down. */
const camp = [
  named('akito2', akito(678, 278, .54)), // before the hunter, so that his trunk is seen on the sleeper's cheek
  named('liam3', { of: 'Liam', ...LIAM_IN_CAMP }),
  named('jake2', { of: 'jakerescusepimsy', ...JAKE_ON_THE_ROCK, mirror: true }),
  named('rope', { of: 'rope1', ...COIL }),
  named('rock2', place('stone', 480, 354, [1.04, 1.14])),
  named('jas3', jas(163, 236, .43)),
  named('layla3', layla(95, 231, .45)),
  named('cage', place('cage', 300, 206)),
];

/** The row at the back (all the first figures) and the hunt, as they lie over one another. */
const behind = [
  named('liam2', liam(580.4, 328.2, 1.17)),
  named('jake1', place('jake', 894, 343, 1.21, { mirror: true })),
  named('liam1', liam(596, 294, 1)),
  named('mia1', { of: 'Mc_vina', ...MIA_PLACES.seat }),
  named('pimsy1', pimsy(612, 262, .35)),
  named('jas1', { of: 'Jasmine', ...JAS_PLACES.seat, mirror: true }),
  named('layla1', layla(197, 233, .48)),
  named('akito1', akito(112, 231, .475)),
  ...weather,
  named('rock1', place('stone', 684, 270, [1, 1.06])),
  // The log
  place('stonecopy', 92.3, 309, .719, {
    filter: { colour: { multiply: [.92, .92, .92, 1], add: [20.4, 20.4, 20.4, 0] }, box: [-123, -49, 272, 105] },
  }),
];

define({
  /** Three on the log and the stones, and Mia on her rock. */
  seatedFriends: { parts: [area(66, 156, 314, 298), area(656, 78, 728, 206)] },
  Step4: {
    parts: [
      ...foremost('Step4hand', named('Dchar', place('ch', 1082.3, 159.2)), named('Dobject', place('MOALLOBJECTcopy3', 968.6, 218))),
      ...spots,
      named('ohint', place('hint4oyjer', -295.9, 277.1, .9)),
      named('hint', place('hintstep4', 684, 246, .9)),
      ...theatre,
      ...inFront,
      ...rally,
      ...finale,
      ...camp,
      ...behind,
      place('Symbol120', 400, 30), // two beams of light, which would pale the faces if they lay in front
      place('step4', 36, 0, [728 / 700, 480 / 550]), // the painted jungle
    ],
  },
});
