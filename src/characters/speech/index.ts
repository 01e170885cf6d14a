/** What is said in the game, and the bubble in which it is read. */
import './bubble.ts';
