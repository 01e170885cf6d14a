/** Liam, the hunter. */
import './hunt.ts';
import './catch.ts';
import './nap.ts';
import './waking.ts';
import './fall.ts';
import './states.ts';
