/** Pimsy in the high chair, where she has breakfast. */
import './bodies.ts';
import './states.ts';
import './meal.ts';
import './milk.ts';
