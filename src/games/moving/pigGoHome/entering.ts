import type { Point } from '../../../engine';
import { PGHData } from './PGHData';

/** What decides how a pig goes into the pen. */
export interface Entrant {
  /** x counts columns, y rows; one of them lies outside the pen. */
  readonly initGridPos: Point;
  readonly moveDir: Point;
  readonly occupyGrid: number;
}

/** Where a pig would stop, and whether it goes along a column or a row. */
export interface Terminal {
  index: number | null;
  isCol: boolean;
  isRow: boolean;
}

export const isColumnPig = ({ initGridPos: { x } }: Entrant) => x >= 0 && x < PGHData.col;
export const isRowPig = (pig: Entrant) =>
  !isColumnPig(pig) && pig.initGridPos.y >= 0 && pig.initGridPos.y < PGHData.row;

export function terminalOf(pig: Entrant): Terminal {
  const { initGridPos: at, moveDir: dir } = pig;
  const [isCol, isRow] = [isColumnPig(pig), isRowPig(pig)];
  let index: number | null = null;
  if (isCol) index = PGHData.getColEmptyIndex(at.x, dir.y);
  else if (isRow) index = PGHData.getRowEmptyIndex(at.y, dir.x);
  return { index, isCol, isRow };
}

/** Whether its tail is inside when its snout touches. */
export function fits({ moveDir, occupyGrid }: Entrant, { index, isCol }: Terminal): boolean {
  if (index === null) return false;
  const { row, col } = PGHData;
  const [head, direction, room] = isCol ? [Math.floor(index / col), moveDir.y, row] : [index % col, moveDir.x, col];
  const tail = head - Math.sign(direction) * (occupyGrid - 1);
  return tail >= 0 && tail < room;
}

export function occupy({ moveDir, occupyGrid }: Entrant, { index, isCol }: Terminal): void {
  if (index === null) return;
  if (isCol) PGHData.setColValueIndex(index, moveDir.y, occupyGrid);
  else PGHData.setRowValueIndex(index, moveDir.x, occupyGrid);
}
