/** Pimsy at her table, where she makes a feather and the top. */
import './eyes.ts';
import './states.ts';
import './table.ts';
