/** Level 4: `rules.ts` says what a press does, `stage.ts` where everything stands; each child has a folder of their own. */
import './level.ts';
import './stage.ts';
import './curtain.ts';
import './scenery.ts';
import './cage.ts';
import './hints.ts';
import './carried.ts';
import './pimsy/index.ts';
import './jas/index.ts';
import './mia/index.ts';
import './layla/index.ts';
import './akito/index.ts';
import './jake/index.ts';
import './liam/index.ts';
