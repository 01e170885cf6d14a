import './friends/pictures.ts';
/** Level 4: `rules.ts` says what a press does, `stage.ts` where everything stands; each child has a folder of their own. */
import './level.ts';
import './stage.ts';
import './curtain.ts';
import './scenery.ts';
import './jas/index.ts';
import './mia/index.ts';
import './jake/index.ts';
import './liam/index.ts';
