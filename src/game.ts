/** Brings in every module that adds symbols or rules to the game. One line a folder. */
import './controller/root.ts';
import './library/index.ts';
import './characters/speech/index.ts';
import './characters/pimsy/index.ts';
import './characters/pimsy/costume/index.ts';
import './characters/mother/index.ts';
import './characters/puppet/index.ts';
import './screens/index.ts';
import './levels/level1/index.ts';
import './levels/level2/index.ts';
import './levels/level3/index.ts';
import './levels/level4/index.ts';
