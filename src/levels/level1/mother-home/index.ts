/** The mother comes home, hears what Pimsy has in mind, and proposes to go shopping. */
import './states.ts';
import './conversation.ts';
import './answers.ts';
