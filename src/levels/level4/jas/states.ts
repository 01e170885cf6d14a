/** All that Jas does, by label. The stage has five of her, one for each place that she takes. */
import { define } from '../../../library/define.ts';
import { finish, send } from '../cast.ts';
import { hoppingIn } from '../friends/entrance.ts';
import { friendStates } from '../friends/states.ts';
import { SHADOW as shadow } from './rig.ts';

// `jascome` lands on frame 25, its last, and only then sends `lookleft`, so she does not change
// state in mid-air. The rows for `comein` and `goback` switch the common shadow off because
// `jascome` and `JasmineFLY` carry their own. The labels are the words that `send` uses in the
// other files, for example `laugh` at the end of her dance.
define({
  jascome: {
    frames: 26,
    scripts: {
      25: finish(() => send({ jas3: 'lookleft' })),
    },
    parts: hoppingIn({ of: 'J_normal04' }, shadow, { from: 549, during: [10, 25] }),
  },
  Jasmine: friendStates(
    { voices: { tense: 'jasTensedSND', sobbing: 'jasSobbingSND' }, hit: { name: 'jhit', x: -5.8, y: -11.6, scale: [.854, .77] }, shadow },
    [
      ['normal', 'J_normal04'],
      ['clap', 'J_clapp', { keeps: 'both' }],
      ['tense', 'J_tence', { keeps: 'tense' }],
      ['sobbing', 'J_sobbing', { keeps: 'sobbing' }],
      ['laugh', 'J_laugh', { keeps: 'both' }],
      ['saydiag', 'J_SAY'],
      ['dance', 'J_normaloneleg'],
      ['goback', 'JasmineFLY', { shadow: false }],
      ['dance1', 'J_uphand'],
      ['scare', 'J_scared'],
      ['sad', 'J_sad'],
      ['gossip', 'J_sadgossipcopygggff'],
      ['lookstage', 'J_normal04lookstg'],
      ['ansjk', 'J_saypimsytrap'],
      ['comein', 'jascome', { shadow: false }],
      ['blank'],
      ['lookleft', 'J_normal0lookpimsy', { hit: false }],
    ],
  ),
});
