import './carried.ts';
import './hints.ts';
/** Level 2: `rules.ts` says what a press does, `stage.ts` where everything stands; each figure has a folder of its own. */
import './level.ts';
import './stage.ts';
import './pimsy-table/index.ts';
import './things/index.ts';
