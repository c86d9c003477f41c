import { expect, test, vi } from 'vitest';

// Modules of the core, the level flow and the menus need each other in circles; any of them may be the first to load.
const modules = import.meta.glob([
  '../src/{core,flow,menu,platform,store}/**/*.ts',
  '!../src/**/*.test.ts',
  '!../src/**/*.json.ts',
]);

test('any module may be loaded first', async () => {
  const failed: string[] = [];
  for (const [path, load] of Object.entries(modules)) {
    vi.resetModules();
    await load().catch((error: Error) => failed.push(`${path}: ${error.message}`));
  }
  expect(failed).toEqual([]);
}, 180000);
