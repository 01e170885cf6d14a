/** Brings in every module that adds symbols or rules to the game. One line a folder. */
import './controller/root.ts';
import './characters/speech/index.ts';
import './screens/index.ts';
import './characters/pimsy/index.ts';
import './characters/pimsy/costume/index.ts';
import './characters/mother/index.ts';
import './levels/level1/pimsy-home/index.ts';
import './levels/level1/index.ts';
import './levels/level2/level.ts';
import './levels/level3/dressing.ts';
import './levels/level3/rack.ts';
import './levels/level3/level.ts';
import './levels/level4/mia-wings.ts';
import './levels/level4/level.ts';
import './levels/level1/mother-home/index.ts';
import './levels/level1/mother-shop/index.ts';
import './levels/level1/cashier/index.ts';
