import './bubble.ts';
