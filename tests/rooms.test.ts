import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';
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
};
/** Games are rooms of their own: what two of them need belongs in the kits. */
const rooms: Record<string, number> = { games: 3, classic: 2 };

const files = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .map((file) => file.split(sep).join('/'))
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && file.includes('/'));

function wrongImports(file: string): string[] {
  const [folder] = file.split('/');
  const own = file.split('/').slice(0, rooms[folder] ?? 1);
  const text = readFileSync(join(src, file), 'utf8');
  return [...text.matchAll(/(?:from|import)\s*\(?'(\.[^']*)'/g)]
    .map(([, path]) => relative(src, join(src, dirname(file), path)).split(sep))
    .filter((target) => {
      const isOwn = own.every((part, i) => part === target[i]);
      return !isOwn && !allowed[folder]?.includes(target[0]);
    })
    .map((target) => `${file} imports ${target.join('/')}`);
}

test('imports go one way, and no game knows another', () => {
  expect(files.flatMap(wrongImports)).toEqual([]);
});

test('in games, chance comes from seeded sources', () => {
  const rules = files.filter((file) => /^(kits|games|classic)\//.test(file));
  expect(rules.filter((file) => /\bMath\.random\b/.test(readFileSync(join(src, file), 'utf8')))).toEqual([]);
});
