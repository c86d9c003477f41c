import { type GridPos, side, type TubeItemInitRotaType, type TubeItemType, TubeOutDirType } from './TubeDef';

const { None, Up, Left, Down, Right } = TubeOutDirType;

/** The two open sides, by shape and orientation. */
// biome-ignore format: a table
export const openings: readonly (readonly (readonly [TubeOutDirType, TubeOutDirType])[])[] = [
  [[Left, Right], [Up, Down]],
  [[Right, Down], [Up, Right], [Up, Left], [Left, Down]],
];

export const opposite = (dir: TubeOutDirType): TubeOutDirType => [None, Down, Right, Up, Left][dir];

/** Where water that moves in `dir` leaves a pipe; `None` if it can't enter. */
export function wayThrough(type: TubeItemType, rota: TubeItemInitRotaType, dir: TubeOutDirType): TubeOutDirType {
  const [a, b] = openings[type][rota - 1] ?? [];
  const entry = opposite(dir);
  return entry === a ? b : entry === b ? a : None;
}

export const stepOf = (dir: TubeOutDirType): GridPos => ({ x: [0, -1, 0, 1, 0][dir], y: [0, 0, -1, 0, 1][dir] });

/** Nothing beyond the edge of the grid. */
export function neighbour(from: GridPos, dir: TubeOutDirType): GridPos | undefined {
  const step = stepOf(dir);
  const [x, y] = [from.x + step.x, from.y + step.y];
  return x >= 0 && x < side && y >= 0 && y < side ? { x, y } : undefined;
}

export const numberOf = ({ x, y }: GridPos) => side * x + y;

/** Whether water that leaves a pipe falls straight down into the tub, or by one chute beside it. */
export function fallsInto(wall: readonly string[], tub: number, from: GridPos, dir: TubeOutDirType): boolean {
  const step = stepOf(dir);
  const column = from.y + step.y;
  // A chute takes no water from the side.
  if (dir === Up || (step.y && wall[from.x][column] !== '.')) return false;
  const met = wall.slice(from.x + 1).find((row) => row[column] !== '.')?.[column];
  return met === { 0: undefined, 1: '>', [-1]: '<' }[tub - column] && (!!met || column === tub);
}
