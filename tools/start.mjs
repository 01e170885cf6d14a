/** npm start: installs what is missing, builds the game and serves it. */
import { install, run } from './install.mjs';

install();
run(process.execPath, '--import', 'tsx', 'tools/serve.ts', ...process.argv.slice(2));
