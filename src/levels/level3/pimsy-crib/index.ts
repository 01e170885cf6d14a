import './bodies.ts';
import './states.ts';
