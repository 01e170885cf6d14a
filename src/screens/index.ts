/** All screens that are not levels. */
import './buttons.ts';
import './boards.ts';
import './credits.ts';
import './level-up.ts';
import './figures/index.ts';
import './title.ts';
import './win.ts';
