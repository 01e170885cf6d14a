/** Level 4 as it is, played from its first hint to its end. */
import { orders, playthroughs } from './playthroughs.ts';

const JAS = 'jasfloor jasdance';
const LAYLA = 'laylafloor kangaroo goback';

/** Jas and Mia act as a pair, before Layla or after her. */
const ACTS: readonly [draws: number[], order: string][] = [
  [[0], `${JAS} miafloor ${LAYLA}`],
  [[.9], `miafloor ${JAS} ${LAYLA}`],
  [[.5, 0], `${LAYLA} ${JAS} miafloor`],
  [[.5, .9], `${LAYLA} miafloor ${JAS}`],
];

const story = (acts: string, friends: string): string => `
  ${acts} askfloor askdance lmaskpimsy pickall jkaskjas
  opencage clickpimsy asksleep rope trunk trunk getup closecage rescuepimsy cageliam
  ${friends} lfloor askdance`;

playthroughs(4, {
  stories: orders('jfloor', 'jkfloor', 'akfloor').map(([last, friends], i) => {
    const [first, acts] = ACTS[i % ACTS.length]!;
    return [[...first, ...last], story(acts, friends)];
  }),
  lasting: { JungleSound: 'all', RainSound: 'askdance lmaskpimsy' },
});
