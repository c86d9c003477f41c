import type { Spot } from '../../../kits/replay/solution';

export interface Field {
  /** "o" is a soldier, "K" the king. */
  rows: string[];
  enemy: number;
  /** The king's own number, with which he fights where nobody merges. */
  king?: number;
}

/** The drill ground's middle and size. */
export const yard = { y: -124, width: 690, height: 756 };

/** Few soldiers stand further apart and are drawn larger. Whole numbers, since rows and columns are compared exactly. */
export const pitchOf = (rows: readonly string[]): number =>
  2 * Math.floor(Math.min(yard.width / rows[0].length, yard.height / rows.length, 210) / 2);

export function middleOf(rows: readonly string[], column: number, line: number): Spot {
  const pitch = pitchOf(rows);
  return [(column - (rows[0].length - 1) / 2) * pitch, yard.y + ((rows.length - 1) / 2 - line) * pitch];
}

export const spotsOf = (rows: readonly string[], signs = 'oK'): Spot[] =>
  rows.flatMap((row, line) =>
    [...row].flatMap((sign, column) => (signs.includes(sign) ? [middleOf(rows, column, line)] : [])),
  );
