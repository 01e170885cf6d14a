/** The crib, with Pimsy in it or empty. It rocks while she reads, and that calls her mother. */
import { hushBut } from '../../../characters/pimsy/states.ts';
import { game, type SoundName, sounds } from '../../../controller/state.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { turned } from '../../../library/geometry.ts';
import type { ClipName } from '../../../library/names.ts';
import { place } from '../../../library/places.ts';
import { type State, stateClip } from '../../../library/states.ts';
import { playSound } from '../../../shell/sounds.ts';
import { step3 } from '../cast.ts';

const CRIB = place('cribn', -4.5, 67.9);
/** Where she sinks into the bedding. */
const HOLLOW = place('_32', 6, 40, [.95, 3.4], { centred: true, turn: 23.6, alpha: .8 });
const SHADOW = place('Bitmap22', -181.8, 120.2);
const lying = (body: ClipName): Drawn => place(body, 42, -36, .95, { turn: 23.6 });

/** On the runners, by so many degrees. */
const ROCK = { about: [40, 280], degrees: 3.4 } as const;
function rocking(part: Drawn): Drawn {
  const [x, y] = turned([part.x!, part.y!], ROCK.about, ROCK.degrees);
  const tipped = { x, y, turn: (part.turn ?? 0) + ROCK.degrees };
  return { ...part, glide: { 9: { ...tipped, ease: .6 }, 19: 'rest' } };
}

const state = (label: string, body: ClipName, sound?: SoundName): State => [label, lying(body), hushBut(sound)];
const STILL = [[0, 5], [7, 9]] as const;

define({
  cribn: picture('_336', { centred: true, scale: 1.339 }),
  Pimsyswing: {
    frames: 20,
    scripts: {
      0: () => void game.swingCount++,
      // It rocks on until she has come in.
      19() {
        if (game.swingCount !== 3) return;
        sounds.apperSND = playSound('AppearSound');
        step3().mom.gotoAndStop('comein');
      },
    },
    parts: [rocking(lying('Babystnd34normalreadscript')), rocking(HOLLOW), rocking(CRIB), SHADOW],
  },
  Mc_Babyoncrib: stateClip([
    state('normal', 'Babystnd34normalbathrobe'),
    state('cry', 'Babystnd34crybathrobe', 'crySND'),
    state('laugh', 'Babystnd34laughbathrobe', 'laughSND'),
    state('watch', 'Babystnd34watchbathrobe', 'watchSND'),
    state('tense', 'Babystnd34tensebathrobe', 'tenseSND'),
    state('sobbing', 'Babystnd34sobbingbathrobe', 'sobbingSND'),
    ['readscript', { of: 'Pimsyswing' }, hushBut()],
    state('lookmom', 'Babystnd34normallookmom'),
    state('sayok', 'Babystnd34normalsayokmom'),
    ['blank'],
  ], {
    over: [{ of: 'hit', name: 'pimsyhit', x: 28, y: -6, scale: [1.6, 1.15], turn: 23.6, on: [0, 8] }],
    under: [{ ...HOLLOW, on: [[0, 5], [7, 8]] }, { ...CRIB, on: STILL }, { ...SHADOW, on: STILL }],
  }),
});
