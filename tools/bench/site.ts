/*
 * Builds the site into a temporary folder, takes all files into memory, compressed, and serves
 * them from there on a local port. The sizes it reports are those of the very buffers that are
 * sent, so they fit what a browser downloads. The caller has to call `close` when done.
 */
import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, relative, sep } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.woff2': 'font/woff2',
};

/** The built site as web servers send it. */
export interface Site {
  url: string;
  /** Compressed bytes of each file, by its path in the site. */
  files: ReadonlyMap<string, number>;
  /** The chunks and what each imports. */
  chunks: Readonly<Record<string, { file: string; name?: string; imports?: string[] }>>;
  close(): void;
}

export async function serveBuilt(root: string): Promise<Site> {
  // The process number keeps two runs at the same time out of each other's folder.
  const outDir = join(root, '.cache', `site-${process.pid}`);
  await build({
    root,
    configFile: join(root, 'vite.config.ts'),
    logLevel: 'error',
    build: { outDir, emptyOutDir: true, manifest: 'chunks.json' },
  });
  const files = new Map<string, Buffer>();
  for (const entry of readdirSync(outDir, { recursive: true, withFileTypes: true }))
    if (entry.isFile()) {
      const path = join(entry.parentPath, entry.name);
      const content = readFileSync(path);
      // Paths get forward slashes on every system, because they are looked up by the path of a
      // request and by the file names in the manifest.
      files.set(relative(outDir, path).split(sep).join('/'), isPacked(path) ? content : gzipSync(content));
    }
  const chunks = JSON.parse(readFileSync(join(outDir, 'chunks.json'), 'utf8'));
  // Nothing reads the folder from here on: contents and manifest are both in memory.
  rmSync(outDir, { recursive: true });
  const server = serve(files);
  // Port 0 lets the system choose a free one, which is known only once the server listens; hence
  // the wait before the address is read.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    files: new Map([...files].map(([path, { length }]) => [path, length])),
    chunks,
    close: () => server.close(),
  };
}

/** Fonts are compressed already. */
const isPacked = (path: string) => extname(path) === '.woff2';

function serve(files: ReadonlyMap<string, Buffer>): Server {
  return createServer((request, response) => {
    // The base serves just to parse a relative address. A query is dropped, and `/` becomes an
    // empty path and so `index.html`.
    const path = new URL(request.url ?? '/', 'http://site').pathname.slice(1) || 'index.html';
    const content = files.get(path);
    if (!content) {
      response.writeHead(404).end();
      return;
    }
    // Must agree with the packing above: a font marked as gzip could not be decoded.
    const encoding = isPacked(path) ? {} : { 'content-encoding': 'gzip' };
    response.writeHead(200, { 'content-type': types[extname(path)] ?? 'application/octet-stream', ...encoding });
    response.end(content);
  });
}
