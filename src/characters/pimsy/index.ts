/** Pimsy, as several levels use her. */
import './front-eyes.ts';
import './side-eyes.ts';
import './tears.ts';
import './parts.ts';
import './front.ts';
