/** npm test: installs what is missing, then runs every test, or only those named: npm test tests/page.test.ts */
import { install, run } from './install.mjs';

install();
run(process.execPath, '--import', 'tsx', 'tools/test.ts', ...process.argv.slice(2));
