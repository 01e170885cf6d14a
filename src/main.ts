import './game.ts';
import { init } from './shell/start.ts';

init();
