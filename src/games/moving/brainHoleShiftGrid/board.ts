/** x and y of a cell, counted from the upper left corner. */
export type Cell = readonly [column: number, row: number];

/** How a level is shown and won: see the three logics. */
export type ShiftGridMode = 'blocks' | 'walk' | 'follow' | 'snake';

export interface ShiftGridLevel {
  mode: ShiftGridMode;
  /** Which of the mode's looks it has. */
  look: number;
  /** "S" is the start, "." a cell, anything else is out of the puzzle. */
  rows: readonly string[];
  /** Red cells and the step at which they are entered. */
  red?: readonly (readonly [column: number, row: number, step: number])[];
  /** The red cell with this number can be cracked. */
  cracked?: number;
  /** The hand shows this many steps of the solution. */
  guide?: number;
}

const isCell = (sign: string | undefined) => sign === '.' || sign === 'S';

/** All cells of a level, row by row. */
export const cellsOf = (rows: readonly string[]): Cell[] =>
  rows.flatMap((row, y) => [...row].flatMap((sign, x) => (isCell(sign) ? [[x, y] as const] : [])));

export const startOf = (rows: readonly string[]): Cell => {
  const y = rows.findIndex((row) => row.includes('S'));
  return [rows[y].indexOf('S'), y];
};

/** The room for a board between the keys, in the level's space. */
const room = { width: 658, height: 910, y: -11 };
const largest = 170;

/** The size of a cell, in whole units so that columns and rows have exactly one place. */
export const pitchOf = (rows: readonly string[]) =>
  Math.floor(Math.min(largest, room.width / rows[0].length, room.height / rows.length) / 2) * 2;

/** The middle of a cell in the level's space. */
export function placeOf(rows: readonly string[], [x, y]: Cell): readonly [x: number, y: number] {
  const pitch = pitchOf(rows);
  return [(x - (rows[0].length - 1) / 2) * pitch, room.y + ((rows.length - 1) / 2 - y) * pitch];
}

/** What the letters of a way mean. */
export const steps: Readonly<Record<string, Cell>> = { U: [0, -1], D: [0, 1], L: [-1, 0], R: [1, 0] };

/** The cells of a way that is written as "RRDL", its first cell included. */
export function wayOf(rows: readonly string[], word: string): Cell[] {
  const way = [startOf(rows)];
  for (const step of word) {
    const [x, y] = way.at(-1)!;
    way.push([x + steps[step][0], y + steps[step][1]]);
  }
  return way;
}

/** The word for a way; `wayOf` reads it. */
export const wordOf = (way: readonly Cell[]) =>
  way
    .slice(1)
    .map(([x, y], i) => (x > way[i][0] ? 'R' : x < way[i][0] ? 'L' : y > way[i][1] ? 'D' : 'U'))
    .join('');
