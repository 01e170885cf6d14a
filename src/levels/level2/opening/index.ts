import './ball-game.ts';
import './standing.ts';
