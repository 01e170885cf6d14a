/** Brings in the npm packages when they are missing or not those of the lock file. Runs before there is any package. */
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

function packages(lockFile) {
  try {
    return JSON.parse(readFileSync(root + lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}

export function install() {
  const wanted = Object.entries(packages('package-lock.json'));
  const present = packages('node_modules/.package-lock.json');
  if (wanted.every(([path, { version, optional }]) => !path || optional || present[path]?.version === version)) return;
  console.log('Installing packages...');
  run('npm', 'install', '--no-audit', '--no-fund', '--loglevel=error');
}

/** Runs to its end in the project's folder; if it fails, so does this program. */
export function run(command, ...args) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}
