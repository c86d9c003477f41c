import type { Spot } from '../../../kits/replay/solution';

export interface Field {
  /** "o" is a soldier. */
  rows: string[];
  enemy: number;
}

/** The drill ground's middle and size. */
export const yard = { y: -124, width: 690, height: 756 };

/** Few soldiers stand further apart and are drawn larger. Whole numbers, since rows and columns are compared exactly. */
export const pitchOf = (rows: readonly string[]): number =>
  2 * Math.floor(Math.min(yard.width / rows[0].length, yard.height / rows.length, 210) / 2);

export function spotsOf(rows: readonly string[]): Spot[] {
  const pitch = pitchOf(rows);
  return rows.flatMap((row, line) =>
    [...row].flatMap((sign, column): Spot[] =>
      sign === 'o' ? [[(column - (row.length - 1) / 2) * pitch, yard.y + ((rows.length - 1) / 2 - line) * pitch]] : [],
    ),
  );
}
