/** The mother in the costume shop. */
import './states.ts';
import './moods.ts';
