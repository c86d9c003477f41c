import type { Point } from '../../engine';
import { GRID_TYPE } from './GRID_TYPE';

/** What the search reads and notes on a cell. */
export interface PathCell {
  readonly _Pos_Index: Point;
  readonly _Default_Grid_Type: GRID_TYPE;
  _Grid_Type: GRID_TYPE;
  _G: number;
  _H: number;
  _F: number;
  _Pre_One?: PathCell;
}

const straight = 10;
const slant = Math.sqrt(200);
/** Steps with their cost. Their order decides between ways of equal length. */
const around = [
  [-1, -1, slant],
  [-1, 0, straight],
  [-1, 1, slant],
  [0, -1, straight],
  [0, 1, straight],
  [1, -1, slant],
  [1, 0, straight],
  [1, 1, slant],
] as const;

const isWall = (cell?: PathCell) => cell?._Default_Grid_Type === GRID_TYPE.ZhangAiWu;

/**
 * Finds a way over cells that carry no notes of an earlier search; `cellAt` answers nothing outside of the map. A step
 * aslant needs both cells beside its corner free. From the end, `_Pre_One` leads back to the start.
 */
export function searchPath(
  cellAt: (x: number, y: number) => PathCell | undefined,
  start: PathCell,
  end: PathCell,
  aslant = true,
): boolean {
  start._Grid_Type = GRID_TYPE.Start;
  end._Grid_Type = GRID_TYPE.End;
  let open = [start];
  const waiting = new Set(open);
  const closed = new Set<PathCell>();
  while (open.length) {
    const [current] = open;
    if (current._Grid_Type === GRID_TYPE.End) {
      for (const cell of [start, end]) cell._Grid_Type = cell._Default_Grid_Type;
      return true;
    }
    const { x: fromX, y: fromY } = current._Pos_Index;
    for (const [dx, dy, length] of around) {
      if (length === slant && !aslant) continue;
      const [x, y] = [fromX + dx, fromY + dy];
      const next = cellAt(x, y);
      if (!next || isWall(next) || closed.has(next)) continue;
      if (isWall(cellAt(fromX, y)) || isWall(cellAt(x, fromY))) continue;
      const cost = current._G + length;
      if (next._G === 0 || next._G > cost) {
        next._G = cost;
        next._Pre_One = current;
      }
      // In cells, where the cost counts tens: the guess hardly turns the search from going evenly all round.
      next._H = Math.abs(end._Pos_Index.x - x) + Math.abs(end._Pos_Index.y - y);
      next._F = next._G + next._H;
      if (!waiting.has(next)) open.push(next);
      waiting.add(next);
    }
    closed.add(current);
    open = open.filter((cell) => cell !== current).sort((a, b) => a._F - b._F);
  }
  return false;
}
