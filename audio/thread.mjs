// A new thread doesn't take over the TypeScript loader of the one that starts it.
import { register } from 'tsx/esm/api';

register();
await import('./worker.ts');
