/** Pimsy in the costume shop. */
import './eyes.ts';
import './clothes.ts';
import './elephant.ts';
import './lion.ts';
import './looking.ts';
import './jewels.ts';
import './states.ts';
