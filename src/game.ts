/** Brings in every module that adds symbols or rules to the game. One line a folder. */
import './controller/root.ts';
import './characters/speech/index.ts';
import './screens/index.ts';
