/** Where the project lies, and the page in it. */
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const www = `${root}www/`;
