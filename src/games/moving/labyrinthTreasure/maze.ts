import type { Spot } from '../../../kits/replay/solution';

/** Column and row, from the lower left; of a room, or of the corner at its lower left. */
export type Place = readonly [column: number, row: number];
/** One room's side: from a corner to the right (0) or upwards (1). */
export type Wall = readonly [column: number, row: number, upright: number];

export interface Maze {
  /** How many rooms stand on each other in each column. */
  heights: readonly number[];
  walls: readonly Wall[];
  /** Gaps in the outer wall. */
  doors: readonly Wall[];
  treasure: Place;
}

export const baseY = -250;
export const shoulder: Spot = [-128, -436];
const width = 590;

export const roomSize = ({ heights }: Pick<Maze, 'heights'>) => Math.floor(width / heights.length);

/** In the level's space. */
export function spotOf(maze: Pick<Maze, 'heights'>, [column, row]: Place): Spot {
  const size = roomSize(maze);
  return [(column - maze.heights.length / 2) * size, baseY + row * size];
}
export const middleOf = (maze: Pick<Maze, 'heights'>, [column, row]: Place) => spotOf(maze, [column + 0.5, row + 0.5]);

export const endsOf = ([column, row, upright]: Wall): [Place, Place] => [
  [column, row],
  [column + 1 - upright, row + upright],
];

export function outlineOf(maze: Maze): Spot[] {
  const roofs = maze.heights.flatMap((height, column): Place[] => [
    [column, height],
    [column + 1, height],
  ]);
  const corners: Place[] = [[0, 0], ...roofs, [maze.heights.length, 0]];
  return corners.filter((corner, i) => `${corner}` !== `${corners[i - 1]}`).map((corner) => spotOf(maze, corner));
}

/** Walls don't hold the arm, so a pillar stands wherever it could bend: at ends, at corners, and where no wall is. */
export function pillarsOf({ heights, walls }: Maze): Place[] {
  const has = new Set(walls.map(String));
  const pillars: Place[] = [];
  for (let column = 0; column <= heights.length; column++)
    for (let row = 0; row <= Math.max(heights[column - 1] ?? 0, heights[column] ?? 0); row++) {
      const runsAcross = has.has(`${column - 1},${row},0`) && has.has(`${column},${row},0`);
      const runsUp = has.has(`${column},${row - 1},1`) && has.has(`${column},${row},1`);
      if (!runsAcross && !runsUp) pillars.push([column, row]);
    }
  return pillars;
}
