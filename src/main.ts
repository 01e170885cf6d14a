/** The game's script. The page calls `init` once it has all of it. */
import './game.ts';

export { init } from './shell/start.ts';
