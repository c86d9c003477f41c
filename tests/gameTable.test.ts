/*
 * Checks that the written table still lists the same games as the generated one, and how a word
 * for a game becomes its number or its folder.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { byNumber, folderOf, gameTable, tableFile } from '../tools/gameTable';

// Counts of levels and sentences may lag behind: they change more often than anybody looks at them.
const listed = (table: string) => [...table.matchAll(/^\| (\d+) \| (.+?) \|/gm)].map(([, kind, name]) => [kind, name]);

// A row counts by its first two columns alone, in order.
test('the table of games names them all', () => {
  expect(listed(readFileSync(tableFile, 'utf8')), '`npm run games` writes it anew').toEqual(listed(gameTable()));
});

// Whatever follows the colon is kept as it is, and a word that names no game comes back unchanged.
test.each([
  ['lineHome', '52'],
  ['lineHome:7', '52:7'],
  ['lineHome:1,7,20-23', '52:1,7,20-23'],
  ['src/games/drawing/lineHome', '52'],
  ['./src/games/drawing/lineHome/:7', '52:7'],
  ['52:7', '52:7'],
  ['Home', 'Home'],
  ['menu', 'menu'],
  ['', ''],
])('"%s" names the game "%s"', (word, number) => {
  expect(byNumber(word)).toBe(number);
});

// Only a known number is turned into a path; names and paths merely lose a leading ./ and a
// closing slash.
test.each([
  ['52', 'games/drawing/lineHome'],
  ['lineHome', 'lineHome'],
  ['./src/games/drawing/lineHome/', 'src/games/drawing/lineHome'],
  ['9999', '9999'],
])('the levels of "%s" lie in "%s"', (word, folder) => {
  expect(folderOf(word)).toBe(folder);
});
