/** Pimsy in her crib, where her morning begins. */
import './bodies.ts';
import './states.ts';
