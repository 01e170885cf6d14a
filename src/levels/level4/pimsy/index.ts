/** Pimsy, the peacock. */
import './bodies.ts';
import './peacock.ts';
import './scared.ts';
import './states.ts';
