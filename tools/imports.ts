import { readdirSync, readFileSync } from 'node:fs';
import { join, posix, sep } from 'node:path';

/** All files of the program without its tests, by their paths below `src`. */
export const programFiles = (): string[] =>
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((file) => file.split(sep).join('/'))
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && file.includes('/'));

/** What such a file imports from others, without their ending. */
export const importsOf = (file: string): string[] =>
  [...readFileSync(join('src', file), 'utf8').matchAll(/(?:from|import)\s*\(?'(\.[^']*)'/g)].map(([, path]) =>
    posix.join(posix.dirname(file), path),
  );
