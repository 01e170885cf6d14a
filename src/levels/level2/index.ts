import './level.ts';
