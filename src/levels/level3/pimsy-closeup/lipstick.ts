/** She paints her lips before the mirror, which shows a second one of this body. */
import { act, type Figure } from '../../../characters/figure.ts';
import { MAKING_UP, strokes } from '../../../characters/pimsy/costume/lipstick.ts';
import { game, sound } from '../../../controller/state.ts';
import type { ClipDefinition } from '../../../kit/definition.ts';
import { define } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';
import { finish, send } from '../cast.ts';
import { look, OPEN, RIG } from '../rig.ts';

/**
 * Her usual figure gets a left arm that holds the lipstick, and the strokes move that arm while
 * the other one leans along. The body tells the mirror when to start and stop, and on its last
 * frame puts the lipstick back and goes on to the kiss.
 */
const { lipstick, forearm, arm, mouth } = MAKING_UP.parts;
const FIGURE = { ...RIG, parts: { ...RIG.parts, lipstick, forearm, arm, mouth } } satisfies Figure<string>;
/**
 * The new parts take the places of the old ones in the order of layers; a layer that isn't named
 * here stays as it is.
 */
const HOLDING = { handLeft: 'lipstick', forearmLeft: 'forearm', armLeft: 'arm' } as const;

/** The arm that has nothing to do leans along with her. */
const IDLE = Object.fromEntries(
  (['armRight', 'forearmRight', 'handRight'] as const).map((part) => [part, { x: RIG.parts[part].x + 5, y: RIG.parts[part].y + 2 }]),
);

const { layers, rest } = look('still', 'lips', { raised: true });

const applying: ClipDefinition<SymbolName> = {
  ...act<keyof typeof FIGURE.parts>(FIGURE, {
    frames: 80,
    layers: layers.map((layer) => HOLDING[layer as keyof typeof HOLDING] ?? layer),
    rest: { ...rest, mouth, eyes: { of: 'shadedEyes', ...OPEN } },
    poses: strokes(IDLE),
    looks: { eyes: { 10: { of: 'shadedEyesAside', ...OPEN }, 79: { of: 'shadedEyes', ...OPEN } } },
  }),
  scripts: {
    // The mirror is switched on in the same frame as her eyes turn aside, and off again at 79,
    // when they turn back.
    10: () => send({ mirror1: 1 }),
    79: finish(() => {
      send({ mirror1: 0, drag_lipstick: 0 });
      sound('WowSound');
      game.currentBaby!.gotoAndStop('kiss');
    }),
  },
};

// Both names share one definition, so a change to it reaches both.
define({ bodyBabynormalapplylipstick_1: applying, bodyBabynormalapplylipstick: applying });
