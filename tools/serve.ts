/** Builds the game and serves it on this machine; with `--network` also to the others in its network. */
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { networkInterfaces } from 'node:os';
import { extname, join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from './build.ts';
import { www } from './folders.ts';

/**
 * A file with an ending not listed here is sent as plain bytes, application/octet-stream.
 */
const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.txt': 'text/plain; charset=utf-8',
  '.woff2': 'font/woff2',
};

/**
 * Requests carry only a path, and URL needs a base to parse it; the host itself is not used.
 */
const HERE = 'http://localhost';

/** Port 0 takes any that is free. */
export function serve(port: number, host = 'localhost'): Promise<{ server: Server; url: string }> {
  const server = createServer(async (request, response) => {
    // Some request lines, such as a bare //, do not parse. Without this check new URL would throw
    // inside the async handler, and the unhandled rejection would end the server.
    if (!URL.canParse(request.url!, HERE)) return void response.writeHead(400).end();
    const path = new URL(request.url!, HERE).pathname;
    // A path ending in a slash means the index page of that folder: /gallery/ reads
    // gallery/index.html. The query is already gone with pathname.
    const file = join(www, normalize(path.endsWith('/') ? `${path}index.html` : path));
    // Read whole before a byte is sent, for a build may take it away at any moment.
    const content = await readFile(file).catch(() => null);
    // Null stands for a failed read, a folder named without its slash included. An empty file is
    // still a Buffer, so it is sent with 200.
    if (!content) return void response.writeHead(404).end();
    response.writeHead(200, {
      'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
      'content-length': content.length,
      'cache-control': 'no-cache',
    }).end(content);
  });
  // Settles once the server listens or fails to, so a port already in use rejects and the caller
  // can try again with port 0.
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => {
      const address = server.address();
      // The port is read back from the server, because for port 0 the system has chosen it.
      resolve({ server, url: `http://localhost:${typeof address === 'object' ? address!.port : port}/` });
    });
  });
}

// Only when run as the program itself; tools that import serve start their own server.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await build();
  const toAll = process.argv.includes('--network');
  const host = toAll ? '0.0.0.0' : 'localhost';
  // If the wanted port can't be had, any free one on the same host will do.
  const { url } = await serve(Number(process.env['PORT'] ?? 8080), host).catch(() => serve(0, host));
  console.log(`\nVelmora is ready: open ${url} (Ctrl+C ends it)`);
  for (const { family, internal, address } of toAll ? Object.values(networkInterfaces()).flatMap((list) => list ?? []) : []) {
    // The address printed for other devices swaps localhost for this machine's own in the network;
    // loopback interfaces are left out, as they can't be reached from outside.
    if (family === 'IPv4' && !internal) console.log(`On a phone or tablet in the same network: ${url.replace('localhost', address)}`);
  }
}
