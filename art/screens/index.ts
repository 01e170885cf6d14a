import '../speech/bubble.ts';
import './credits.ts';
import './dressing.ts';
import './hands.ts';
import './places.ts';
import './small.ts';
import './win.ts';
