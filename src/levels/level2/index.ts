import './level.ts';
import './pimsy-table/index.ts';
