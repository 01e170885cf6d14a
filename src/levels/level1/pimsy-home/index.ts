/** Pimsy in the living room. */
import './standing.ts';
