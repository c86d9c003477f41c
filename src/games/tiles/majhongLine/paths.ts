/** Line from the top, and column. */
export type GridCell = readonly [line: number, column: number];
/** Cells outside the grid are not free. */
type IsFree = (cell: GridCell) => boolean;

const isSame = (a: GridCell, b: GridCell) => a[0] === b[0] && a[1] === b[1];

/** The cells behind `from` up to `to`, if the two are in line and all between them are free. */
function leg(from: GridCell, to: GridCell, isFree: IsFree): GridCell[] | undefined {
  if (from[0] !== to[0] && from[1] !== to[1]) return undefined;
  const cells: GridCell[] = [];
  for (let at = from; !isSame(at, to); ) {
    at = [at[0] + Math.sign(to[0] - at[0]), at[1] + Math.sign(to[1] - at[1])];
    if (!isSame(at, to) && !isFree(at)) return undefined;
    cells.push(at);
  }
  return cells;
}

function turnOnce(a: GridCell, b: GridCell, isFree: IsFree): GridCell[] | undefined {
  for (const corner of [[a[0], b[1]] as const, [b[0], a[1]] as const]) {
    const first = (isFree(corner) || isSame(corner, a)) && leg(a, corner, isFree);
    const second = first && leg(corner, b, isFree);
    if (first && second) return [...first, ...second];
  }
  return undefined;
}

const upDownLeftRight = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
];

function turnTwice(a: GridCell, b: GridCell, isFree: IsFree): GridCell[] | undefined {
  for (const [down, right] of upDownLeftRight)
    for (let at: GridCell = [a[0] + down, a[1] + right]; isFree(at); at = [at[0] + down, at[1] + right]) {
      const rest = turnOnce(at, b, isFree);
      if (rest) return [...leg(a, at, isFree)!, ...rest];
    }
  return undefined;
}

/** All cells of a way from a to b with as few turns as can be. */
export function findPath(a: GridCell, b: GridCell, isFree: IsFree, mayTurnTwice: boolean): GridCell[] | undefined {
  const rest = leg(a, b, isFree) ?? turnOnce(a, b, isFree) ?? (mayTurnTwice ? turnTwice(a, b, isFree) : undefined);
  return rest && [a, ...rest];
}
