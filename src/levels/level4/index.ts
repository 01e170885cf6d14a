import './friends/pictures.ts';
import './level.ts';
import './mia-wings.ts';
