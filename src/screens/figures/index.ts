/** Pimsy as the screens outside the levels show her. */
import './mirror.ts';
import './standing.ts';
import './victory.ts';
