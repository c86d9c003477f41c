// Builds one of the programs in this folder for Node.js and runs it: node tools/run.mjs prove 52
import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { ensurePackages, root } from './packages.mjs';

ensurePackages();
const { build } = await import('vite');
const [program, ...args] = process.argv.slice(2);
// A folder of its own for each run, so that two at once don't replace each other's program.
const outDir = join(root, '.cache', `${program}-${process.pid}`);
const cleanUp = () => rmSync(outDir, { recursive: true, force: true });
process.on('exit', cleanUp);
await build({
  root,
  configFile: join(root, 'vite.config.ts'),
  logLevel: 'error',
  build: {
    ssr: join(root, 'tools', `${program}.ts`),
    outDir,
    minify: false,
    emptyOutDir: true,
    rollupOptions: { output: { entryFileNames: 'program.mjs' } },
  },
});
// Levels that are played at full speed leave much behind at once: with more room for it, Node.js clears up less often.
const flags = ['--expose-gc', '--max-semi-space-size=64'];
const child = spawn(process.execPath, [...flags, join(outDir, 'program.mjs'), ...args], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
child.on('exit', (code) => process.exit(code ?? 1));
