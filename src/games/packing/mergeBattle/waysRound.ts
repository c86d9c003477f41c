import { type Cell, isSameCell, steps } from '../../../kits/grids/cells';

const sees = (a: Cell, b: Cell) => a.x === b.x || a.y === b.y;

/** The shortest way of a finger from one soldier to another that he sees, past all others whom it would take along. */
function detour(rows: readonly string[], from: Cell, to: Cell, waiting: readonly Cell[]): Cell[] | undefined {
  const isFree = (cell: Cell) =>
    rows[cell.x]?.[cell.y] !== undefined &&
    (isSameCell(cell, to) || !waiting.some((one) => isSameCell(one, cell) && sees(one, from)));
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
      const way = isHidden && detours ? detour(rows, at, next, waiting) : !isHidden && [at];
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
    if (way) return way;
  }
  return undefined;
}
