import { expect, it } from 'vitest';
import { GRID_TYPE } from './GRID_TYPE';
import { type PathCell, searchPath } from './searchPath';

/** Rows from the top down: "S" start, "E" end, "B" both, "#" wall. Answers the way as "column row", the start first. */
function way(rows: readonly string[], aslant = true): string[] | undefined {
  const cells = new Map<string, PathCell>();
  const marked = (signs: string) => {
    const row = rows.findIndex((line) => [...line].some((sign) => signs.includes(sign)));
    const column = [...rows[row]].findIndex((sign) => signs.includes(sign));
    return cells.get(`${column + 1}_${rows.length - row}`)!;
  };
  for (const [i, line] of rows.entries())
    for (const [j, sign] of [...line].entries()) {
      const [x, y] = [j + 1, rows.length - i];
      const type = sign === '#' ? GRID_TYPE.ZhangAiWu : GRID_TYPE.Normal;
      cells.set(`${x}_${y}`, { _Pos_Index: { x, y }, _Default_Grid_Type: type, _Grid_Type: type, _G: 0, _H: 0, _F: 0 });
    }
  const end = marked('EB');
  if (!searchPath((x, y) => cells.get(`${x}_${y}`), marked('SB'), end, aslant)) return undefined;
  const path: string[] = [];
  for (let cell: PathCell | undefined = end; cell; cell = cell._Pre_One)
    path.unshift(`${cell._Pos_Index.x} ${cell._Pos_Index.y}`);
  return path;
}

it.each<[string, string[], string[] | undefined]>([
  ['one cell', ['.B.'], ['2 1']],
  // Both ways cost the same. (1, 2) and (2, 1) wait with equal sums, and (2, 1) is the first to find the end.
  ['of equal ways the one found first', ['..E', 'S..'], ['1 1', '2 1', '3 2']],
  ['the same from the other side', ['..S', 'E..'], ['3 2', '2 2', '1 1']],
  ['round a corner, never across it', ['#E', 'S.'], ['1 1', '2 1', '2 2']],
  ['not between two corners', ['#E', 'S#'], undefined],
  ['round a wall without touching it', ['S#E', '.#.', '...'], ['1 3', '1 2', '1 1', '2 1', '3 1', '3 2', '3 3']],
  ['no way', ['S#E'], undefined],
])('finds %s', (_name, rows, path) => {
  expect(way(rows)).toEqual(path);
});

it('goes straight only, where that is asked', () => {
  expect(way(['.E', 'S.'], false)).toEqual(['1 1', '1 2', '2 2']);
});
