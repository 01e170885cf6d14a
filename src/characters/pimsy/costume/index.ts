/** Pimsy in her peacock costume. */
import './pieces.ts';
import './head.ts';
import './limbs.ts';
import './bodies.ts';
