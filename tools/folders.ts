/** Where the project lies, the page in it, and what has been built there. */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Asset } from '../src/kit/loader.ts';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const www = `${root}www/`;

export const builtAssets = (): Asset[] => JSON.parse(readFileSync(`${www}manifest.json`, 'utf8')).manifest;
