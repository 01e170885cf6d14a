/** Figures whose parts hang on one another by their joints: Pimsy's friends and her toys. */
import './pictures.ts';
