/** The ball: rocking on the floor, and on its one way from Pimsy to the bunny and back. */
import { define, type Drawn, picture } from '../../../library/define.ts';
import { everyFrame, type Keys, mix, softly } from '../../../library/keys.ts';
import { seenFrom, type Standpoint } from '../../../library/places.ts';
import { BUNNY_AT } from '../toys/bunny.ts';

const RADIUS = 82;

define({
  ball2: picture('_249', { centred: true, scale: 1.678 }),
  Mc_ballcopya: picture('_249', { centred: true }),
  ball4: {
    frames: 27,
    scripts: { 0: (me) => void (me.mouseChildren = false) },
    parts: [
      { of: 'ball2', y: RADIUS, pivot: [0, RADIUS], turn: 5.2, glide: { 13: { turn: 0 }, 26: 'rest' } },
      { of: '_32', centred: true, y: RADIUS - 4, scale: [.86, .692] },
    ],
  },
});

/** A stage point, and how high the ball is thrown on its way there. */
type Stop = readonly [x: number, y: number, thrown?: number];

const IN_HER_HANDS: Stop = [463, 265];
const byTheBunny = (x: number, y: number, thrown?: number): Stop => [BUNNY_AT.x + x, BUNNY_AT.y + y, thrown];
const IN_ITS_PAWS = byTheBunny(-23, 20);

const WAY: Keys<Stop> = {
  0: IN_HER_HANDS,
  8: [460, 269],
  12: [460, 269],
  17: [479, 248],
  26: byTheBunny(-32, 6, 48),
  30: IN_ITS_PAWS,
  39: IN_ITS_PAWS,
  44: byTheBunny(-25, 27),
  48: byTheBunny(-34, 2),
  63: [479, 248, 78],
  68: IN_HER_HANDS,
  70: IN_HER_HANDS,
};
const STOPS = Object.keys(WAY).map(Number);
const WIDTH_ON_STAGE = 37;

function ballAt(frame: number): { x: number; y: number; turn: number } {
  const next = Math.max(1, STOPS.findIndex((stop) => stop >= frame));
  const [from, to] = [STOPS[next - 1]!, STOPS[next]!];
  const [[fromX, fromY], [toX, toY, thrown = 0]] = [WAY[from]!, WAY[to]!];
  const time = (frame - from) / (to - from);
  // In the air it keeps its speed and spins once; held, it starts and stops softly like the arms.
  const share = thrown ? time : softly(time);
  return {
    x: mix(fromX, toX, share),
    y: mix(fromY, toY, share) - 4 * thrown * time * (1 - time),
    turn: thrown ? 360 * time * Math.sign(toX - fromX) : 0,
  };
}

/** The ball as a part of a player's clip. Both follow the same way, so nothing shows when one takes it over from the other. */
export function ballOf(player: Standpoint, on: Drawn['on']): Drawn {
  const jump = everyFrame([0, STOPS.at(-1)!], (frame) => seenFrom(player, { ...ballAt(frame), scale: WIDTH_ON_STAGE / 100 }));
  return { of: 'Mc_ballcopya', mirror: player.mirror, on, jump };
}
