import './clothes.ts';
import './feather.ts';
import './glue.ts';
import './pictures.ts';
import './scissors.ts';
import './supplies.ts';
