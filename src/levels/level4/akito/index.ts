import './bodies.ts';
import './tickle.ts';
import './states.ts';
