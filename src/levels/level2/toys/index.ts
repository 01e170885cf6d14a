import './bunny.ts';
import './doll.ts';
