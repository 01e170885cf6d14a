/** The mother in the costume shop. */
import './states.ts';
import './moods.ts';
import './list.ts';
import './talk.ts';
import './card.ts';
