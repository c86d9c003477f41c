import { spawn } from 'node:child_process';
import { once } from 'node:events';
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
    expect(`${await once(shell.stdout, 'data')}`).toContain('The game is at');
    shell.kill();
    // Closed by the last one who could write to it.
    await once(shell.stdout, 'close', { signal: AbortSignal.timeout(20000) });
  } finally {
    if (!shell.stdout.closed) process.kill(-shell.pid!);
  }
});
