import './bodies.ts';
import './states.ts';
import './meal.ts';
