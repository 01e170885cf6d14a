/** Layla, the kangaroo. */
import './bodies.ts';
import './kangaroo.ts';
import './states.ts';
