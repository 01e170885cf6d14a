/** Pimsy at her table, where she makes a feather and the top. */
import './cutting.ts';
import './doll.ts';
import './gluing.ts';
import './laying.ts';
import './pressing.ts';
import './showing.ts';
import './states.ts';
import './talking.ts';
