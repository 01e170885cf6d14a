/** All that the costume is made of and with, at each stage of the work. */
import './clothes.ts';
import './feather.ts';
import './glue.ts';
import './pictures.ts';
import './scissors.ts';
import './supplies.ts';
