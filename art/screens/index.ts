import './credits.ts';
import './small.ts';
import './win.ts';
