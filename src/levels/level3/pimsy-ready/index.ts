/** Pimsy back on the floor, made up: she turns round for fan and bow, gets her shoes and dances. */
import './back.ts';
import './states.ts';
