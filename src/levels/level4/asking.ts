/** The friends share one bubble: it goes to whoever asks. */
import { flip, moveTo } from '../../controller/hints.ts';
import { type Level4Labels, showOHint, step4 } from './cast.ts';

/** Where it stands for each of them. */
const PLACES = {
  // The first act
  jasAtHome: [349, 112],
  laylaAtHome: [273, 104],
  miaAtHome: [524, 122],
  jasOnStage: [462, 134],
  laylaOnStage: [478, 118],
  liamHunting: [500, 130],
  friends: [484, 132],
  jakeAmongFriends: [640, 134],
  // The camp
  liamOnGuard: [650, 150],
  liamOnTheFloor: [618, 140],
  jake: [596, 106],
  akito: [620, 116],
  jas: [136, 104],
  layla: [166, 102],
} as const;
export type BubblePlace = keyof typeof PLACES;

/** Once flipped, its tail stays on that side until it is flipped again. */
export function askAt(place: BubblePlace, request: Level4Labels['ohint'], tail?: 'flipped'): void {
  const { ohint } = step4();
  const [x, y] = PLACES[place];
  if (tail) flip(ohint);
  moveTo(ohint, x, y);
  showOHint(request);
}
