/** Level 4 as it is, played from its first hint to its end. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { overlap } from '../src/kit/box.ts';
import { step4 } from '../src/levels/level4/cast.ts';
import { type Order, orders, playthroughs } from './playthroughs.ts';
import { boxOf } from './sight.ts';
import { inLevel } from './world.ts';

/**
 * These two steps stay together and in this order in all four acts; only miafloor and Layla's part
 * move around them.
 */
const JAS = 'jasfloor jasdance';
/**
 * Layla's three steps are likewise one block, first or last but never between Jas and Mia.
 */
const LAYLA = 'laylafloor kangaroo goback';

/** Jas and Mia act as a pair, before Layla or after her. */
const ACTS: readonly Order[] = [
  [[0], `${JAS} miafloor ${LAYLA}`],
  [[.9], `miafloor ${JAS} ${LAYLA}`],
  [[.5, 0], `${LAYLA} ${JAS} miafloor`],
  [[.5, .9], `${LAYLA} miafloor ${JAS}`],
];

/** In the cage, Pimsy and Liam are no figures of their own. */
const story = (acts: string, friends: string): string => `
  +akito +jas +layla +mia +pimsy ${acts} askfloor +liam askdance lmaskpimsy -liam -pimsy +jake pickall jkaskjas
  -akito -jake -jas -layla -mia +liam +pimsy opencage clickpimsy -pimsy asksleep
  +akito +jake +jas +layla rope trunk trunk getup closecage rescuepimsy +pimsy cageliam -liam
  ${friends} lfloor askdance`;

// In the story the acts come before the friends, so the numbers for the acts have to be drawn
// first.
playthroughs(4, {
  stories: orders('jfloor', 'jkfloor', 'akfloor').map(([last, friends], i) => {
    // The acts are dealt out in rotation over the orders of the friends: entry 3 gets the last act
    // and entry 4 the first again. This covers the acts without playing each of them with each
    // order.
    const [first, acts] = ACTS[i % ACTS.length]!;
    // With ACTS[2], for example, the list starts with .5 and 0, and the numbers for the friends
    // follow.
    return [[...first, ...last], story(acts, friends)];
  }),
  unaided: 'trunk trunk jfloor jkfloor akfloor lfloor',
  impatient: 'akito jake jas layla liam mia pimsy',
  lasting: { JungleSound: 'all', RainSound: 'askdance lmaskpimsy' },
  sounds: {
    jasfloor: 'JasDiag',
    jasdance: 'FlamingoSound',
    miafloor: 'EagleSound MiaDiag',
    laylafloor: 'LaylaDiag',
    kangaroo: 'KangarooSound LaylaHappy',
    askfloor: 'PimsyDiag AppearSound',
    askdance: 'PeacockSound DanceSound CheerSound',
    lmaskpimsy: 'ThunderSound ThrowNet SobSound LiamHappy',
    pickall: 'LionSound',
    jkaskjas: 'ClapSound AudienceSound',
    opencage: 'DoorOpen',
    clickpimsy: 'DoorClose',
    rope: 'ThrowRope',
    trunk: 'DisturbSound',
    getup: 'PullRope LiamHurt CheerSound',
    closecage: 'DoorOpen',
    rescuepimsy: 'TalkSound',
    cageliam: 'DoorClose',
  },
});

test('the four are taken up where they sit and not by the lion, and no second tap on one spot brings a friend to the finale', () => {
  inLevel(4);
  const { pickall, akito1, layla1, jas1, mia1, jake1, layla3, jas3, akito2, droplayla4, dropjas4, dropakito3 } = step4();
  // Each figure is tested at its own x and y, so moving one of them on the stage without its spot
  // in pickall turns its entry false.
  const takesUp = [akito1, layla1, jas1, mia1].map(({ x, y }) => pickall.hitTest(x, y));
  assert.deepEqual(takesUp, [true, true, true, true]);
  // Jake's box is measured in the state normal, so he is put there before the comparison.
  jake1.gotoAndStop('normal');
  // The spots are compared one by one, because a single box around them all would also take in the
  // gaps between them.
  assert.ok(!pickall.children.some((spot) => overlap(boxOf(spot), boxOf(jake1))), 'a press on Jake takes them up');
  // Each pair holds the place where a friend waits and the place where that friend is to be
  // dropped. If they overlapped, a second tap on the same spot could count as both.
  for (const [friend, spot] of [[layla3.lhit, droplayla4], [jas3.jhit, dropjas4], [akito2.akhit, dropakito3]] as const) {
    assert.ok(!overlap(boxOf(friend), boxOf(spot)), `${spot.name} lies over where its friend waits`);
  }
});
