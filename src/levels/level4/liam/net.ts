/** The open net, in the measure of the clips of Liam's bodies: it is drawn to these places, and stretched between them. */
import type { Key } from '../../../kit/definition.ts';
import type { Drawn } from '../../../library/define.ts';
import { degreesOf, type Spot } from '../../../library/geometry.ts';
import type { Keys } from '../../../library/keys.ts';

/** The bell that holds Pimsy, the knot of its draw cords, and the rope's end in Liam's fist. */
export const NET_ROOM = { middle: -220, half: 122, top: -186, floor: 154 };
export const KNOT: Spot = [-60, 60];
export const NET_GRIP: Spot = [25, 53];

/** How the net is while it flies: its share of the full size across and down, and the degrees by which its far side is lifted. */
export type Flight = readonly [across: number, down: number, lifted: number];

const FAR_SIDE = NET_ROOM.middle - NET_ROOM.half;

/** Its end is in the fist, frame by frame; once it has fallen, its far side stays on the floor. */
export function openNet(fist: readonly Spot[], flight: Keys<Flight> = {}): Drawn {
  const keys = fist.map(([x, y], frame): Key => {
    const [across, down, lifted] = flight[frame] ?? [1, 1, 0];
    const slope = degreesOf(Math.atan2(y - NET_GRIP[1], x - FAR_SIDE));
    return { x, y, scale: [(across * (x - FAR_SIDE)) / (NET_GRIP[0] - FAR_SIDE), down], skew: [lifted * .4, slope + lifted] };
  });
  return { of: 'netb', pivot: NET_GRIP, jump: keys };
}
