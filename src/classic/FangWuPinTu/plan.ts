import { BOX_DOWN_TYPE, BOX_TYPE, type Grid, type Level } from './FangWuPinTu_Data';

/** From the middle of one box to that of the next. */
export const pitch = 65;

/**
 * A house's boxes, a row to a text: `#` a box, `/` and `\` half boxes under a slope of the roof, `W` a wall that stands
 * there already, `.` nothing.
 */
export type Plan = readonly string[];

/** Whole and half cells: the halves are named by the corner that they fill. */
const shapes = {
  '1': 'whole',
  a: 'lower left',
  b: 'lower right',
  c: 'upper left',
  d: 'upper right',
} as const;
export type Shape = keyof typeof shapes;

/** A piece where it belongs: its upper left corner on the board, from 0 on, and its cells. */
export interface Cut {
  readonly at: readonly [row: number, column: number];
  readonly cells: readonly string[];
}

const { NORMAL, TOP, LEFT, RIGHT, BOTTOM, LEFT_TOP, LEFT_BOTTOM, RIGHT_TOP, RIGHT_BOTTOM } = BOX_TYPE;

export const signAt = (plan: Plan, row: number, column: number) => plan[row]?.[column] ?? '.';

function kindAt(plan: Plan, row: number, column: number): BOX_TYPE {
  const sign = signAt(plan, row, column);
  if (sign === '.') return BOX_TYPE.NULL;
  if (sign === 'W') return BOX_TYPE.WALL;
  if (sign !== '#') return BOX_TYPE.JIAO_DOWN;
  const isEdge = (down: number, right: number) => signAt(plan, row + down, column + right) === '.';
  const [top, bottom, left, right] = [isEdge(-1, 0), isEdge(1, 0), isEdge(0, -1), isEdge(0, 1)];
  if (top) return left ? LEFT_TOP : right ? RIGHT_TOP : TOP;
  if (bottom) return left ? LEFT_BOTTOM : right ? RIGHT_BOTTOM : BOTTOM;
  return left ? LEFT : right ? RIGHT : NORMAL;
}

export const boxList = (plan: Plan): Grid => plan.map((row, r) => [...row].map((_, c) => kindAt(plan, r, c)));

/** What a piece puts into its boxes: half cells under the roof's slopes are corner cells. */
export const rectOf = (plan: Plan, { at: [row, column], cells }: Cut): Grid =>
  cells.map((line, a) =>
    [...line].map((cell, b) => {
      if (cell === '.') return BOX_DOWN_TYPE.NULL;
      if (cell === '1') return BOX_DOWN_TYPE.NORMAL;
      return signAt(plan, row + a, column + b) === '#' ? BOX_DOWN_TYPE.JIAO_LI : BOX_DOWN_TYPE.JIAO;
    }),
  );

export const levelOf = (id: number, plan: Plan, pieces: readonly Cut[]): Level => ({
  id,
  row_count: plan.length,
  column_count: plan[0].length,
  box_list: boxList(plan),
  select_count: pieces.length,
  select_Rect: pieces.map((piece) => ({ rect: rectOf(plan, piece), at: piece.at })),
});
