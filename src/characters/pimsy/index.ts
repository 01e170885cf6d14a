/** Pimsy, as several levels use her. */
import './front-eyes.ts';
import './side-eyes.ts';
import './tears.ts';
import './parts.ts';
import './front.ts';
import './beaming.ts';
import './portrait.ts';
import './hearts.ts';
