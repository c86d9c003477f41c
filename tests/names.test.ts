/*
 * Searches the source text for names that are used as plain strings, which the compiler cannot
 * check, and compares them with what really exists. The files are read once at the top, and the
 * three tests look through them for sounds, motions and the games that have music of their own.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { expect, test } from 'vitest';
import * as effects from '../src/art/figures/effects';
import { everyone } from '../src/art/figures/everyone';
import { whoHas } from '../src/art/music/moodOf';
import { effect } from '../src/art/sound/sounds';
import type { FigureData } from '../src/engine';

const src = join(import.meta.dirname, '../src');
const files = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  .map((file) => ({ path: file.split(sep), text: readFileSync(join(src, file), 'utf8') }));
/**
 * Gives the first group of every match, each name once. The patterns need the g flag, or matchAll
 * throws.
 */
const named = (pattern: RegExp, among = files) => [
  ...new Set(among.flatMap(({ text }) => [...text.matchAll(pattern)].map(([, name]) => name))),
];

/** The game that a file belongs to; none for what is shared. */
const gameOf = ([folder, group, game]: string[]) =>
  folder === 'games' && game !== 'common' ? `${group}/${game}` : undefined;

// Pictures and figures are imports, so the compiler finds those that are missing.

test('every sound that is played by its name can be heard', () => {
  const shared = files.filter(({ path }) => !gameOf(path));
  // The set also holds undefined, which stands for the shared files, so they are checked in a
  // round of their own.
  const silent = [...new Set(files.map(({ path }) => gameOf(path)))].flatMap((game) => {
    const its = files.filter(({ path }) => gameOf(path) === game);
    // A list is read in two passes: first what stands between the brackets, then each quoted name
    // in it.
    const listed = named(/\bsound: \[([^\]]*)\]/g, its).flatMap((names) =>
      [...names.matchAll(/'([^']+)'/g)].map(([, name]) => name),
    );
    // Shared rules may play what each of their games brings along.
    const own = named(/\bownSound\(\s*'([^']+)'/g, game ? [...its, ...shared] : files);
    return [...named(/\bplaySound\('([^']+)'/g, its), ...listed]
      .filter((name) => !own.includes(name) && !effect(name))
      .map((name) => `${game ?? 'shared'}: ${name}`);
  });
  // Guards against a pattern that has stopped matching, since an empty search would find nothing
  // silent and pass.
  expect(named(/\bplaySound\('([^']+)'/g).length).toBeGreaterThan(10);
  expect(silent).toEqual([]);
});

test('somebody knows every motion that is played by its name', () => {
  const isFigure = (item: unknown): item is FigureData => typeof item === 'object' && item !== null && 'motion' in item;
  const players = [...Object.values(everyone), ...Object.values(effects).filter(isFigure)];
  const played = named(/(?:\bFigure\)[!?]?\??\.play\(|\bauto: )'([^']+)'/g);
  expect(played.length).toBeGreaterThan(5);
  expect(played.filter((name) => !players.some((player) => player.motion(name)))).toEqual([]);
});

test('every group and game whose music has a mood of its own is there', () => {
  const known = new Set(files.flatMap(({ path: [folder, ...names] }) => (folder === 'games' ? names.slice(0, 2) : [])));
  const named = Object.values(whoHas).flatMap((names) => names.split(' '));
  // A name whose first index lies before its own is a duplicate, and fails like an unknown one.
  expect(named.filter((name, i) => !known.has(name) || named.indexOf(name) < i)).toEqual([]);
});
