/** Level 4 as it is, played from its first hint to its end. */
import { type Order, orders, playthroughs } from './playthroughs.ts';

const JAS = 'jasfloor jasdance';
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

playthroughs(4, {
  stories: orders('jfloor', 'jkfloor', 'akfloor').map(([last, friends], i) => {
    const [first, acts] = ACTS[i % ACTS.length]!;
    return [[...first, ...last], story(acts, friends)];
  }),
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
