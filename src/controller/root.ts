/** The root of everything on the stage. Its only script opens the title screen. */
import { register } from '../kit/library.ts';
import { hooks } from '../shell/hooks.ts';
import { createWelcome } from './flow.ts';
import { levelupLockUnlock } from './level-up.ts';
import { callPause, callUnpause } from './pause.ts';
import { game, sounds } from './state.ts';

Object.assign(hooks, { callPause, callUnpause, levelupLockUnlock } satisfies Partial<typeof hooks>);
hooks.onTitleMusic = (music) => (sounds.welcomeMSC = music);

register({
  Velmora: {
    scripts: {
      0(me) {
        me.stop();
        game.root = me;
        createWelcome();
      },
    },
    parts: [],
  },
});
