import './level.ts';
import './dressing.ts';
import './rack.ts';
