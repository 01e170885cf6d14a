import './level.ts';
import './dressing.ts';
import './rack.ts';
import './pimsy-standing/index.ts';
import './pimsy-stool/index.ts';
import './pimsy-ready/index.ts';
