/** Level 2: `rules.ts` says what a press does, `stage.ts` where everything stands; each figure has a folder of its own. */
import './carried.ts';
import './hints.ts';
import './level.ts';
import './opening/index.ts';
import './mother/index.ts';
import './pimsy-table/index.ts';
import './stage.ts';
import './things/index.ts';
import './toys/index.ts';
