/** Jas, the flamingo. */
import './flamingo.ts';
import './news.ts';
import './states.ts';
