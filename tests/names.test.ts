import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import * as effects from '../src/art/effects';
import { everyone } from '../src/art/figures/everyone';
import { effect, moodOf } from '../src/art/sounds';
import type { FigureData } from '../src/engine';

const src = join(import.meta.dirname, '../src');
const code = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  .map((file) => readFileSync(join(src, file), 'utf8'))
  .join('\n');
const named = (pattern: RegExp) => [...new Set([...code.matchAll(pattern)].map(([, name]) => name))];

// Pictures and figures are imports, so the compiler finds those that are missing.

test('every sound that is played by its name can be heard', () => {
  const listed = named(/\bsound: \[([^\]]*)\]/g).flatMap((names) =>
    [...names.matchAll(/'([^']+)'/g)].map(([, n]) => n),
  );
  const played = [...named(/\bplaySound\('([^']+)'/g), ...listed];
  expect(played.length).toBeGreaterThan(30);
  expect(played.filter((name) => !effect(name) && !moodOf(name))).toEqual([]);
});

test('somebody knows every motion that is played by its name', () => {
  const isFigure = (item: unknown): item is FigureData => typeof item === 'object' && item !== null && 'motion' in item;
  const players = [...Object.values(everyone), ...Object.values(effects).filter(isFigure)];
  const played = named(/(?:\bFigure\)[!?]?\??\.play\(|\bauto: )'([^']+)'/g);
  expect(played.length).toBeGreaterThan(5);
  expect(played.filter((name) => !players.some((player) => player.motion(name)))).toEqual([]);
});
