/** Pimsy's mother, as several levels use her. */
import './side.ts';
import './front.ts';
