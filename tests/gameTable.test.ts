import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { gameTable, tableFile } from '../tools/gameTable';

// Counts of levels and sentences may lag behind: they change more often than anybody looks at them.
const listed = (table: string) => [...table.matchAll(/^\| (\d+) \| (.+?) \|/gm)].map(([, kind, name]) => [kind, name]);

test('the table of games names them all', () => {
  expect(listed(readFileSync(tableFile, 'utf8')), '`npm run games` writes it anew').toEqual(listed(gameTable()));
});
