/** All that Layla does, by label. The stage has five of her, one for each place that she takes. */
import { define, type Drawn } from '../../../library/define.ts';
import { adorned } from '../../../library/states.ts';
import { askAt } from '../asking.ts';
import { finish, send } from '../cast.ts';
import { hoppingIn } from '../friends/entrance.ts';
import { friendStates } from '../friends/states.ts';

const shadow: Drawn = { of: 'shadow000', x: -2, y: 133, scale: [.86, .784] };
/**
 * Used by her states and by the hop in laylacome alike, so she lands just where her standing
 * figure is drawn.
 */
const place = { x: 4.5 };

/**
 * The labels are what send names: L_sayiam, for one, ends by sending layla2 to 'normal'. `comein`
 * turns its shadow off because laylacome gives the same shadow to hoppingIn, and a second would
 * lie under her.
 */
const states = friendStates(
  {
    voices: { tense: 'laylaTensedSND', sobbing: 'laylasobbingSND' },
    hit: { name: 'lhit', x: -3.8, y: 9.6, scale: [.812, .746] },
    shadow,
    place,
  },
  [
    ['normal', 'L_normal'],
    ['clap', 'L_clapp', { keeps: 'both' }],
    ['tense', 'L_tence', { keeps: 'tense' }],
    ['sobbing', 'L_sobbing', { keeps: 'sobbing' }],
    ['laugh', 'L_normallaugh', { keeps: 'both' }],
    ['ok', 'L_talk_ok', { keeps: 'both' }],
    ['', 'L_laugh', { keeps: 'both' }],
    ['saydiag', 'L_sayiam'],
    // While she waits for her baby, impatience steps through these three by frame.
    ['Expnormalkang', 'L_normalcopy'],
    ['Exptensekang', 'L_tencecopy'],
    ['Expsobbingkang', 'L_sobbingcopy'],
    ['', 'L_normallaughcopy', { keeps: 'both' }],
    ['love', 'L_normallovingkangaroo'],
    ['dance', 'L_handsup'],
    ['scare', 'L_scared'],
    ['sad', 'L_gossip'],
    ['comein', { of: 'laylacome' }, { keeps: 'both', shadow: false }],
    ['blank'],
    ['lookleft', 'L_normallookpimsy', { hit: false }],
  ],
);

// The hop is over on frame 25, the last of the 26, and the script waits for that frame, so the
// next request comes when she has landed.
define({
  laylacome: {
    frames: 26,
    scripts: {
      25: finish(() => {
        askAt('jake', 'h_rope');
        send({ cage: 'pimsynormal', layla3: 'lookleft' });
      }),
    },
    parts: hoppingIn({ of: 'L_normal', ...place }, shadow, { from: 440, during: [10, 25], hops: 2, height: 44 }),
  },
  Layla: adorned(states, { love: [{ of: 'risingHearts' }] }),
});
