import './level.ts';
import './mia-wings.ts';
