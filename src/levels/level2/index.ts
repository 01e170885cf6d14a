import './carried.ts';
import './hints.ts';
import './level.ts';
import './pimsy-table/index.ts';
import './things/index.ts';
