/** Mia, the eagle. */
import './bodies.ts';
import './flight.ts';
import './states.ts';
