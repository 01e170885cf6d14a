/** Level 1: `rules.ts` says what a press does, `stage.ts` where everything stands; each figure has a folder of its own. */
import './level.ts';
import './stage.ts';
import './hints.ts';
import './arrow.ts';
import './carried.ts';

import './pimsy-home/index.ts';
import './mother-home/index.ts';
import './television.ts';
import './daydream.ts';

import './pimsy-shop/index.ts';
import './mother-shop/index.ts';
import './cashier/index.ts';
import './goods.ts';
import './bags.ts';
import './card-machine.ts';
import './tool-tip.ts';
