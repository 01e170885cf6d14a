/** Pimsy on the dressing stool: her hair is dried, combed and given its band. */
import './dangling.ts';
import './hair.ts';
import './dryer.ts';
import './drying.ts';
import './comb.ts';
import './band.ts';
import './states.ts';
