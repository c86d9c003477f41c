// Serves the game for play and development: npm start. PORT chooses another port; an argument names the page.
import { ensurePackages, fail, root } from './packages.mjs';

// Whoever ends npm ends its shell, too, but that passes nothing on: the server would keep the port.
const { ppid } = process;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === ppid || process.exit(), 500).unref();

ensurePackages();
const { createServer } = await import('vite');
const port = Number(process.env.PORT ?? 5173);
if (!Number.isInteger(port) || port < 1 || port > 65535)
  fail(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);
const server = await createServer({ root, configFile: `${root}/vite.config.ts`, server: { port, strictPort: true } });
try {
  await server.listen();
} catch (error) {
  if (/already in use/.test(error.message)) fail(`Port ${port} is taken. Choose another one by the variable PORT.`);
  throw error;
}
console.log(`The game is at http://localhost:${port}/${process.argv[2] ?? ''}`);
