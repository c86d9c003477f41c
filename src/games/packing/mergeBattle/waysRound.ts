import { type Cell, isSameCell, steps } from '../../../kits/grids/cells';

const sees = (a: Cell, b: Cell) => a.x === b.x || a.y === b.y;

/** The shortest way of a finger from one cell to another that touches none of the others. */
function detour(rows: readonly string[], from: Cell, to: Cell, others: readonly Cell[]): Cell[] | undefined {
  const isFree = (cell: Cell) =>
    rows[cell.x]?.[cell.y] !== undefined && (isSameCell(cell, to) || !others.some((one) => isSameCell(one, cell)));
  const ways = [[from]];
  for (const way of ways) {
    const last = way.at(-1)!;
    if (isSameCell(last, to)) return way;
    for (const step of Object.values(steps)) {
      const next = { x: last.x + step.x, y: last.y + step.y };
      if (isFree(next) && !ways.some((other) => other.some((one) => isSameCell(one, next)))) ways.push([...way, next]);
    }
  }
  return undefined;
}

const headingOf = (from: Cell, to: Cell) => `${Math.sign(to.x - from.x)} ${Math.sign(to.y - from.y)}`;
/** Only the cells where the way begins, turns and ends. */
const turnsOf = (way: readonly Cell[]) =>
  way.filter((cell, i) => !way[i - 1] || !way[i + 1] || headingOf(way[i - 1], cell) !== headingOf(cell, way[i + 1]));

/** A way through all soldiers that goes round somebody once and links him later. */
export function wayRound(rows: readonly string[]): Cell[] | undefined {
  const soldiers = rows.flatMap((row, x) => [...row].flatMap((sign, y) => (sign === '.' ? [] : [{ x, y }])));
  const from = (at: Cell, waiting: readonly Cell[], detours: number): Cell[] | undefined => {
    if (!waiting.length) return detours ? undefined : [at];
    for (const next of waiting.filter((one) => sees(one, at))) {
      const isBetween = ({ x, y }: Cell) =>
        Math.abs(x - at.x) + Math.abs(x - next.x) + Math.abs(y - at.y) + Math.abs(y - next.y) ===
        Math.abs(at.x - next.x) + Math.abs(at.y - next.y);
      const isHidden = waiting.some((one) => !isSameCell(one, next) && isBetween(one));
      // Who is out of line would be passed over, but it is easier to see that nobody is touched.
      const seen = waiting.filter((one) => sees(one, at));
      const round = () => detour(rows, at, next, waiting) ?? detour(rows, at, next, seen);
      const way = isHidden ? detours > 0 && round() : [at];
      const others = waiting.filter((one) => !isSameCell(one, next));
      const rest = way && from(next, others, isHidden ? detours - 1 : detours);
      if (way && rest) return [...(isHidden ? way.slice(0, -1) : way), ...rest];
    }
    return undefined;
  };
  for (const first of soldiers) {
    const way = from(
      first,
      soldiers.filter((one) => one !== first),
      1,
    );
    if (way) return turnsOf(way);
  }
  return undefined;
}
