import '../speech/bubble.ts';
import './credits.ts';
import './small.ts';
import './win.ts';
