/** Level 3: `rules.ts` says what a press does, `stage.ts` where everything stands; each figure has a folder of its own. */
import './level.ts';
import './stage.ts';
import './dressing.ts';
import './rack.ts';
import './pimsy-standing/index.ts';
import './pimsy-stool/index.ts';
import './pimsy-ready/index.ts';
import './breakfast.ts';
import './cupboard.ts';
import './shelf.ts';
import './hints.ts';
import './carried.ts';
import './mother.ts';
import './portraits.ts';
import './pimsy-crib/index.ts';
import './pimsy-chair/index.ts';
import './pimsy-closeup/index.ts';
