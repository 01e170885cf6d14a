/** Pimsy in the close-up, where she is made up and gets her jewels. */
import './states.ts';
import './eye-shadow.ts';
import './lipstick.ts';
import './kiss.ts';
import './jewels.ts';
import './sticker.ts';
import './second-names.ts';
