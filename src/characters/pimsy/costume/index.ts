/** Pimsy in her peacock costume. */
import './pieces.ts';
import './head.ts';
import './limbs.ts';
import './bodies.ts';
import './say.ts';
import './clap.ts';
import './turned.ts';
import './behind.ts';
import './belongings.ts';
import './dance.ts';
import './lipstick.ts';
