/** Liam, the hunter. */
import './hunt.ts';
import './nap.ts';
import './fall.ts';
import './states.ts';
