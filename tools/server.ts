import { join } from 'node:path';
import { createServer } from 'vite';

/** Serves the game on a free port; GAME_URL names a server that runs already. */
export async function serve(root = process.cwd()): Promise<{ url: string; close: () => Promise<void> }> {
  const running = process.env.GAME_URL;
  if (running) return { url: running, close: async () => {} };
  const server = await createServer({
    root,
    configFile: join(root, 'vite.config.ts'),
    logLevel: 'error',
    // Nobody changes files meanwhile, and a reload would spoil the run.
    server: { port: 0, hmr: false, watch: null },
  });
  await server.listen();
  return { url: server.resolvedUrls!.local[0], close: () => server.close() };
}
