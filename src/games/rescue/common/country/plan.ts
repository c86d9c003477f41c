import type { Cell } from '../../../../kits/grids/cells';

/** The cells of a board, written line by line, that bear one of these signs. */
export const cellsWith = (map: readonly string[], signs: string): Cell[] =>
  map.flatMap((text, x) => [...text].flatMap((sign, y) => (signs.includes(sign) ? [{ x, y }] : [])));
