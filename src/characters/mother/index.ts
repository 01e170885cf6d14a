import './side.ts';
