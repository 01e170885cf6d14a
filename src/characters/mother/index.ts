import './side.ts';
import './front.ts';
