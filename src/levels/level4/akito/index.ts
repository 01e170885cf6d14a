/** Akito, the elephant. */
import './bodies.ts';
import './tickle.ts';
import './states.ts';
