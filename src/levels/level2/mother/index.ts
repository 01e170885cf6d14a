/** The mother at her end of the work table: she measures, cuts, staples and glues, and talks in between. */
import './states.ts';
import './moods.ts';
import './talk.ts';
import './band.ts';
import './measuring.ts';
import './stapling.ts';
import './gluing.ts';
