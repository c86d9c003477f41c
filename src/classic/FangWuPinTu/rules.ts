import { BOX_DOWN_TYPE, BOX_TYPE, type Grid, SELECT_ONE_JIAO } from './FangWuPinTu_Data';

const { JIAO, JIAO_LI, NORMAL, NULL } = BOX_DOWN_TYPE;

export const isHalf = (cell: number) => cell === JIAO || cell === JIAO_LI;
export const isCornerBox = (kind: BOX_TYPE) => kind === BOX_TYPE.JIAO_DOWN || kind === BOX_TYPE.JIAO_UP;
export const isCornerCell = (cell: number) => cell === BOX_TYPE.JIAO_DOWN || cell === BOX_TYPE.JIAO_UP;
/** Whether a piece may ever lie there. */
export const isFillable = (kind: BOX_TYPE) => kind !== BOX_TYPE.NULL && kind !== BOX_TYPE.WALL;

/** Whether a cell may go into a box in which `present` lies already. Whole cells share a box with nothing. */
export function fits(cell: number, kind: BOX_TYPE, present: number = NULL): boolean {
  if (present !== NULL && !(isHalf(present) && isHalf(cell))) return false;
  return !isCornerBox(kind) || isCornerCell(cell);
}

/** Whether these cells fill a box. Half a cell is enough in the top and bottom rows. */
export function isCovered(cells: readonly number[], row: number, rows: number): boolean {
  const [first, second] = cells;
  if (!first) return false;
  return !isHalf(first) || row === 1 || row === rows || isHalf(second ?? NULL);
}

/** The left and upper sides that consist of corner cells. */
export function cornerSides(rect: Grid): SELECT_ONE_JIAO {
  const isSide = (cells: readonly number[]) => cells.includes(JIAO) && !cells.includes(NORMAL);
  const left = isSide(rect.map(([first]) => first));
  const top = isSide(rect[0]);
  if (left) return top ? SELECT_ONE_JIAO.LEFT_TOP : SELECT_ONE_JIAO.LEFT;
  return top ? SELECT_ONE_JIAO.TOP : SELECT_ONE_JIAO.NULL;
}
