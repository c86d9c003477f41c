import { readdirSync, readFileSync } from 'node:fs';
import { join, posix, sep } from 'node:path';
import { expect, test } from 'vitest';

const src = join(import.meta.dirname, '../src');
const program = ['core', 'flow', 'platform', 'store', 'menu'];
const below = ['art', 'gui', 'engine'];
/** The folders that files of a folder may import besides their own. */
const allowed: Record<string, readonly string[]> = {
  engine: [],
  view: ['engine'],
  gui: ['engine'],
  art: ['gui', 'engine'],
  ...Object.fromEntries(program.map((name) => [name, [...program, ...below]])),
  kits: [...program, ...below],
  games: ['kits', ...program, ...below],
  classic: ['kits', ...program, ...below],
  // The entrance finds games and kits without naming them.
  start: ['view', ...program, ...below],
};
/** Games are rooms of their own: what two of them need belongs in their group's `common`, or in the kits. */
const rooms: Record<string, number> = { games: 3, classic: 2 };

const files = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .map((file) => file.split(sep).join('/'))
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && file.includes('/'));

function mayImport(file: string, target: string): boolean {
  const parts = file.split('/');
  const [folder, group] = parts;
  const own = parts.slice(0, rooms[folder] ?? 1).join('/');
  const open = [own, ...(allowed[folder] ?? []), ...(folder === 'games' ? [`games/${group}/common`] : [])];
  return open.some((room) => `${target}/`.startsWith(`${room}/`));
}

function wrongImports(file: string): string[] {
  const text = readFileSync(join(src, file), 'utf8');
  return [...text.matchAll(/(?:from|import)\s*\(?'(\.[^']*)'/g)]
    .map(([, path]) => posix.join(posix.dirname(file), path))
    .filter((target) => !mayImport(file, target))
    .map((target) => `${file} imports ${target}`);
}

test.each([
  ['games/a/one/level.ts', 'games/a/common/cups/Cup', true],
  ['games/a/common/cups/Cup.ts', 'games/a/common/pipes/Pipe', true],
  ['games/a/one/level.ts', 'games/a/oneMore/level', false],
  ['games/a/one/level.ts', 'games/b/common/cups/Cup', false],
  ['games/a/common/cups/Cup.ts', 'games/a/one/level', false],
  ['kits/shapes/outline.ts', 'games/a/common/cups/Cup', false],
])('%s may import %s: %s', (file, target, may) => {
  expect(mayImport(file, target)).toBe(may);
});

test('imports go one way, and no game knows another', () => {
  expect(files.flatMap(wrongImports)).toEqual([]);
});

test('in games, chance comes from seeded sources', () => {
  const rules = files.filter((file) => /^(kits|games|classic)\//.test(file));
  expect(rules.filter((file) => /\bMath\.random\b/.test(readFileSync(join(src, file), 'utf8')))).toEqual([]);
});
