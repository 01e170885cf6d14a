/** Pimsy on the floor after breakfast: in her bathrobe, and then in the dress. */
import './robe.ts';
import './bodies.ts';
import './states.ts';
