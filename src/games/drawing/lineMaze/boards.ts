/*
 * Writes mazes down as short strings of digits and holds four samples built from them. Walls run
 * between the corners of cells, while places and drags use the middles, all in units of 160 to a
 * cell around the maze's centre. The samples share their start and goal and differ in the trick
 * that opens the way.
 */
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';

export type Wall = readonly [from: Spot, to: Spot];

export interface MazeBoard extends Solved {
  task: string;
  walls: readonly Wall[];
  bee: Spot;
  honey: Spot;
  wrong?: readonly [kind: 'bomb' | 'spider', place: Spot];
  trick?: 'fog' | 'moveMaze' | 'moveGoal';
}

/** Four columns by five rows, counted from the lower left. */
const corner = (column: number, row: number): Spot => [160 * (column - 2), 160 * (row - 2.5)];
/**
 * Half a step on from the lower left corner is the middle: cell(0, 0) is -240, -320 and cell(3, 4)
 * is 240, 320.
 */
export const cell = (column: number, row: number) => corner(column + 0.5, row + 0.5);
/** "0141" leads from corner (0, 1) to corner (4, 1). The frame comes by itself. */
const wallsOf = (inner: string): Wall[] =>
  `0040 4045 4505 0500 ${inner}`.split(' ').map(([a, b, c, d]) => [corner(+a, +b), corner(+c, +d)]);
/**
 * Each pair is a column and a row, one digit apiece; only the cells where the way turns need
 * naming.
 */
const through = (cells: string) => ({ drag: cells.split(' ').map(([column, row]) => cell(+column, +row)) });

const ends = { bee: cell(0, 0), honey: cell(3, 4) };
const winding = wallsOf('0121 3132 1232 1213 2343 1424 2423 3435');
/**
 * The added wall 3444 closes the goal's cell from below. With 3435 on its left and the frame on
 * the other sides, no line can enter.
 */
const sealed = wallsOf('0121 3132 1232 1213 2343 1424 2423 3435 3444');
const wayThrough = through('00 20 21 01 04 24 23 33 34');

/** Samples for the developers' page and the tests; the game lists no levels. */
export const boards: Record<number, MazeBoard> = {
  1: {
    idea: 'hedges',
    task: '画线带蜜蜂找到蜂蜜',
    walls: winding,
    ...ends,
    wrong: ['bomb', cell(2, 2)],
    solution: [wayThrough],
  },
  2: {
    idea: 'fog',
    task: '擦掉云雾，看清路再画线',
    walls: winding,
    ...ends,
    wrong: ['spider', cell(1, 3)],
    trick: 'fog',
    solution: [{ ...through('13 33'), times: 4 }, wayThrough],
  },
  3: {
    idea: 'move the maze',
    task: '迷宫没有出口，怎么办？',
    walls: sealed,
    ...ends,
    trick: 'moveMaze',
    solution: [
      { wait: 0.6 },
      {
        drag: [
          [0, 0],
          [-340, 560],
        ],
      },
      through('00 30 34'),
    ],
  },
  4: {
    idea: 'move the honey',
    task: '蜜蜂过不去，那蜂蜜呢？',
    walls: sealed,
    ...ends,
    trick: 'moveGoal',
    solution: [{ wait: 0.6 }, through('34 00')],
  },
};
