/** Jake, the lion. */
import './rally.ts';
import './rope.ts';
import './states.ts';
