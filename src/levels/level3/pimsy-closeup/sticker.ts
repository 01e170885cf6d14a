/** A sticker on each cheek: she waits with her eyes shut until the backings are peeled off, and laughs at the butterflies. */
import { act } from '../../../characters/figure.ts';
import { BUTTERFLIES } from '../../../characters/pimsy/make-up.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { game, sound } from '../../../controller/state.ts';
import type { Span } from '../../../kit/definition.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { finish, step3 } from '../cast.ts';
import { dressed, look, OPEN, RIG, SHUT } from '../rig.ts';
import { FLAPPING } from './jewels.ts';

const LAST = 37;
/** When the backing on the picture's left comes off, and the one on its right. */
const PEELED: readonly Span[] = [[14, 26], [1, 11]];

/** Each lies on its butterfly, its loose corner towards her nose. */
export const BACKINGS = BUTTERFLIES.map((butterfly) => ({ ...butterfly, of: 'tatto1', mirror: butterfly.x > 0 || undefined }) as const);

/** It curls up from her nose outwards, and flutters off. */
function peeling(backing: (typeof BACKINGS)[number], index: number): Drawn {
  const [from, to] = PEELED[index]!;
  const { x, y, turn } = backing;
  const side = Math.sign(x);
  return {
    ...backing,
    on: [0, to],
    glide: {
      [from]: {},
      [from + 5]: { x: x + side * 22, y: y - 5, scale: [.25, 1.1], turn: turn + side * 14, ease: -.5 },
      [to - 2]: { x: x + side * 54, y: y - 6, scale: [-.9, 1.1], turn: turn + side * 40 },
      [to]: { x: x + side * 68, y: y + 6, turn: turn + side * 56, alpha: 0 },
    },
  };
}

function afterTatto(): void {
  const stage = step3();
  game.responseTime = 0;
  stage.pimsy6.gotoAndStop('Expnormaltatto');
  stage.gotoAndPlay('goback');
}

define({
  tatto1: picture('Bitmap21', { scale: .72, turn: 90, centred: true }),

  bodyBabynormalwithtatto_1: {
    ...act(RIG, {
      ...look('still', 'bracelet', { rest: { eyes: SHUT }, onSkin: BUTTERFLIES }),
      frames: LAST + 1,
      front: BACKINGS.map(peeling),
      looks: { eyes: { 29: OPEN.frame }, mouth: { 29: MOUTH.open } },
    }),
    labels: { removetatto: 1 },
    scripts: {
      0: (me) => me.stop(),
      [LAST]: finish(() => {
        sound('LaughSound', 'laughSND');
        game.currentBaby!.gotoAndStop('tattolaugh');
      }),
    },
  },
  bodyBabylaughwithtatto: {
    ...dressed('laugh', 'paint', { sway: FLAPPING }),
    scripts: counted({ count: 'laughCount', times: 4, from: 0, to: 10, then: afterTatto }),
  },

  bodyBabynormalwithtatto: dressed('calm', 'paint'),
  bodyBabywatchtensetatoo: dressed('tense', 'paint'),
  bodyBabysobbingtatto: dressed('sobbing', 'paint'),
  bodyBabyhappywithtatto: dressed('watch', 'paint'),
});
