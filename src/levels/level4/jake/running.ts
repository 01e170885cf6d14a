/** How Jake comes onto the stage: in leaps from one foot onto the other, with his eyes on where he goes. */
import { perform, through } from '../../../characters/puppet/perform.ts';
import type { Drawn } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { type Entrance, hoppingIn } from '../friends/entrance.ts';
import { JAKE, type JakeLook, type JakeStance, PLACE, PLACED_SHADOW } from './rig.ts';

export type Run = Entrance & { hops: number };

/** He runs to the picture's left. */
const HEADLONG: JakeStance = { body: -9, head: 4, eyes: { x: -5 }, mouth: { x: -7 } };

/** In the air, with that foot ahead. Each arm swings against its leg. */
const leaping = (ahead: 'Left' | 'Right', behind: 'Left' | 'Right'): JakeStance => ({
  ...HEADLONG,
  [`thigh${ahead}`]: { turn: 58, x: ahead === 'Right' ? -30 : 4 },
  [`shin${ahead}`]: -34,
  [`thigh${behind}`]: { turn: -30, x: behind === 'Left' ? 30 : -4 },
  [`shin${behind}`]: -48,
  ...(ahead === 'Right'
    ? { armLeft: 66, forearmLeft: 56, armRight: -62, forearmRight: 40 }
    : { armLeft: 22, forearmLeft: 50, armRight: -14, forearmRight: 96 }),
  tail: 22,
});

/** On that foot, while the other swings through. */
const landing = (down: 'Left' | 'Right', up: 'Left' | 'Right'): JakeStance => ({
  ...HEADLONG,
  body: { turn: -7, y: 6 },
  [`thigh${down}`]: { turn: 14, y: 3, x: down === 'Left' ? 12 : -12 },
  [`shin${down}`]: -22,
  [`thigh${up}`]: { turn: 22, x: up === 'Left' ? 12 : -12 },
  [`shin${up}`]: -88,
  armLeft: 44,
  forearmLeft: 52,
  armRight: -40,
  forearmRight: 66,
  tail: -6,
});

/** His limbs on the way, a stride for each hop. He ends in `stance`; what it names stays so all the way. */
export function bounding({ during: [, last], hops }: Run, stance: JakeStance, look: JakeLook = {}) {
  const strides = Array.from({ length: hops }, (_, hop) => {
    // The last stride leaves his legs uncrossed.
    const [one, other] = (hops - hop) % 2 ? ['Left', 'Right'] as const : ['Right', 'Left'] as const;
    const at = (share: number): number => Math.floor(((hop + share) * last) / hops);
    return { [at(0)]: { ...landing(other, one), ...stance }, [at(.5)]: { ...leaping(one, other), ...stance } };
  });
  return perform(JAKE, {
    ...through(JAKE, last + 1, { ...Object.assign({}, ...strides), [last]: stance }),
    show: { eyes: { of: 'gr_new_boyseejas', frame: 0 }, ...look },
  });
}

/** The parts of an entrance: a clip made by `bounding`, then the one in which he stands, and his shadow. */
export function runningIn(running: ClipName, arrived: ClipName, run: Run): Drawn[] {
  const [figure, shadow] = hoppingIn({ of: running, ...PLACE, follow: 0 }, PLACED_SHADOW, run);
  const [, last] = run.during;
  return [{ ...figure!, on: [0, last - 1] }, { of: arrived, ...PLACE, on: [last, last + 1] }, shadow!];
}
