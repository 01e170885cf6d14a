/** Before the work begins: Pimsy plays ball with her bunny, and stands by her mother. */
import './ball-game.ts';
import './standing.ts';
