/*
 * Runs makeFamily in a worker thread, once per message.
 */
import { parentPort } from 'node:worker_threads';
import { makeFamily } from './make-family.ts';

parentPort!.on('message', async ({ family, folder }: { family: string; folder: string }) => {
  // Calls may overlap here, so replies can change order.
  parentPort!.postMessage(await makeFamily(family, folder));
});
