import { spawn } from 'node:child_process';
import { on, once } from 'node:events';
import { createServer } from 'node:net';
import { expect, test } from 'vitest';

const freePort = async () => {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  return port;
};

test.skipIf(process.platform === 'win32')('whoever ends npm start ends the server, too', async () => {
  const env = { ...process.env, PORT: `${await freePort()}`, npm_lifecycle_event: 'start' };
  const shell = spawn('sh', ['-c', 'node tools/start.mjs; true'], { env, detached: true });
  try {
    let said = '';
    // Vite may have something to say first, as that it prepares the packages anew.
    for await (const [words] of on(shell.stdout, 'data', { close: ['close'], signal: AbortSignal.timeout(60000) })) {
      said += words;
      if (said.includes('The game is at')) break;
    }
    expect(said).toContain('The game is at');
    shell.kill();
    // Closed by the last one who could write to it.
    await once(shell.stdout, 'close', { signal: AbortSignal.timeout(20000) });
  } finally {
    if (!shell.stdout.closed) process.kill(-shell.pid!);
  }
});
