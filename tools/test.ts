/** Builds the game, checks its types and layout, and runs the tests. The last line counts them all. */
import { spawn, spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { build } from './build.ts';
import { installChromium } from './chromium.ts';
import { root } from './folders.ts';

installChromium();
const count = { pass: 0, fail: 0 };
/** What has failed before the tests, whose output would bury it. */
const earlier: string[] = [];
await build().catch((error) => {
  console.error(error);
  earlier.push('the build');
});

check('types', 'node_modules/typescript/bin/tsc');
check('the layout of the code (npm run format mends it)', 'node_modules/dprint/bin.cjs', 'check', '--list-different');

function check(what: string, ...command: string[]): void {
  console.log(`Checking ${what}...`);
  if (spawnSync(process.execPath, command, { cwd: root, stdio: 'inherit' }).status !== 0) earlier.push(what);
}

const named = process.argv.slice(2);
const files = named.length ? named : readdirSync(`${root}tests`).filter((file) => file.endsWith('.test.ts')).map((file) => `tests/${file}`);
// Without force, a test whose game still waits for an ad would wait with it.
const tests = spawn(process.execPath, ['--import', 'tsx', '--test', '--test-force-exit', '--test-reporter=spec', ...files], {
  cwd: root,
  stdio: ['ignore', 'pipe', 'inherit'],
});
let output = '';
tests.stdout.setEncoding('utf8').on('data', (text: string) => {
  process.stdout.write(text);
  output += text;
});
tests.on('close', (code) => {
  for (const [, what, number] of output.matchAll(/ℹ (pass|fail|cancelled) (\d+)/g))
    count[what === 'pass' ? 'pass' : 'fail'] += Number(number);
  for (const what of earlier) console.log(`✖ ${what}: see above the tests`);
  count.fail += earlier.length;
  console.log(`\n${count.pass} passed, ${count.fail} failed`);
  process.exitCode = code || count.fail || !count.pass ? 1 : 0;
});
