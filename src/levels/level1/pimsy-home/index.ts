/** Pimsy in the living room. */
import './standing.ts';
import './television.ts';
import './states.ts';
