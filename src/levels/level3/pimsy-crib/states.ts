/** The crib, with Pimsy in it or empty. It rocks while she reads, and that calls her mother. */
import { stateAt } from '../../../characters/pimsy/states.ts';
import { game, sound } from '../../../controller/state.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { turned } from '../../../library/geometry.ts';
import { place } from '../../../library/places.ts';
import { stateClip } from '../../../library/states.ts';
import { send } from '../cast.ts';

const CRIB = place('cribn', -4.5, 67.9);
/** Where she sinks into the bedding. */
const HOLLOW = place('_32', 6, 40, [.95, 3.4], { centred: true, turn: 23.6, alpha: .8 });
const SHADOW = place('Bitmap22', -181.8, 120.2);
/**
 * Shared by the still moods and by the figure inside Pimsyswing, so she keeps her place when the
 * rocking starts. Pimsyswing has applied it already, which is why "readscript" is placed with an
 * empty spot.
 */
const LYING = { x: 42, y: -36, scale: .95, turn: 23.6 } as const;

/** On the runners, by so many degrees. */
const ROCK = { about: [40, 280], degrees: 3.4 } as const;
/**
 * Moves a part's origin round the pivot and adds the same angle to its own turn, so separate parts
 * tip as one piece: HOLLOW goes from 23.6 to 27 degrees at frame 9 and is back by 19. The part
 * must have x and y; a missing turn counts as 0.
 */
function rocking(part: Drawn): Drawn {
  const [x, y] = turned([part.x!, part.y!], ROCK.about, ROCK.degrees);
  const tipped = { x, y, turn: (part.turn ?? 0) + ROCK.degrees };
  return { ...part, glide: { 9: { ...tipped, ease: .6 }, 19: 'rest' } };
}

const state = stateAt(LYING);
/**
 * Leaves out frame 6, "readscript", where Pimsyswing draws its own crib and shadow. Frame 9,
 * "blank", keeps both, while the hollow stops at 8.
 */
const STILL = [[0, 5], [7, 9]] as const;

define({
  cribn: picture('_336', { centred: true, scale: 1.339 }),
  Pimsyswing: {
    frames: 20,
    scripts: {
      0: () => void game.swingCount++,
      // It rocks on until she has come in.
      19() {
        // Frame 0 has already counted this pass. The exact match lets later passes, with 4 and
        // more, go by without calling her again.
        if (game.swingCount !== 3) return;
        sound('AppearSound', 'apperSND');
        send({ mom: 'comein' });
      },
    },
    parts: [rocking({ of: 'Babystnd34normalreadscript', ...LYING }), rocking(HOLLOW), rocking(CRIB), SHADOW],
  },
  Mc_Babyoncrib: stateClip([
    state('normal', 'Babystnd34normalbathrobe'),
    state('cry', 'Babystnd34crybathrobe', 'crySND'),
    state('laugh', 'Babystnd34laughbathrobe', 'laughSND'),
    state('watch', 'Babystnd34watchbathrobe', 'watchSND'),
    state('tense', 'Babystnd34tensebathrobe', 'tenseSND'),
    state('sobbing', 'Babystnd34sobbingbathrobe', 'sobbingSND'),
    stateAt({})('readscript', 'Pimsyswing'),
    state('lookmom', 'Babystnd34normallookmom'),
    state('sayok', 'Babystnd34normalsayokmom'),
    ['blank'],
  ], {
    over: [{ of: 'hit', name: 'pimsyhit', x: 28, y: -6, scale: [1.6, 1.15], turn: 23.6, on: [0, 8] }],
    under: [{ ...HOLLOW, on: [[0, 5], [7, 8]] }, { ...CRIB, on: STILL }, { ...SHADOW, on: STILL }],
  }),
});
