/** Pimsy's bunny and her doll. */
import './bunny.ts';
import './doll.ts';
