import type { Point } from '../../../../engine';

/** The table's space has its origin in the middle of the frame; the tray lies below it. */
export const frame = { width: 702, height: 680 };
export const tray = { y: -604, width: 702, height: 480 };

export interface Size {
  width: number;
  height: number;
}

/** The middle and the size of the box round some points. */
export function boundsOf(points: readonly Point[]): Point & Size {
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const [left, right, low, top] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  return { x: (left + right) / 2, y: (low + top) / 2, width: right - left, height: top - low };
}

export const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });
export const plus = (a: Point, b: Point): Point => ({ x: a.x + b.x, y: a.y + b.y });
export const seenFrom = (origin: Point, points: readonly Point[]) => points.map((point) => minus(point, origin));

/** Points as the level data keep them: x, y, x, y … */
export const pointsOf = (flat: readonly number[]): Point[] =>
  flat.flatMap((x, i) => (i % 2 ? [] : [{ x, y: flat[i + 1] }]));
export const flatOf = (points: readonly Point[]) => points.flatMap(({ x, y }) => [Math.round(x), Math.round(y)]);

const sum = (values: number[]) => values.reduce((a, b) => a + b, 0);

/** Lays pieces out in rows in the tray, as large as they can be there. */
export function layOutTray(sizes: readonly Size[]): { scale: number; places: Point[] } {
  const [width, height, gap] = [tray.width - 56, tray.height - 52, 14];
  // Pieces of like height share a row.
  const byHeight = (a: number, b: number) => sizes[b].height - sizes[a].height;
  const order = [...sizes.keys()].sort(byHeight);
  for (let scale = 0.9; ; scale -= 0.01) {
    const wide = (row: number[]) => sum(row.map((i) => scale * sizes[i].width + gap));
    const high = (row: number[]) => scale * sizes[row[0]].height + gap;
    const rows: number[][] = [];
    for (const i of order) {
      const row = rows.find((row) => wide([...row, i]) <= width);
      if (row) row.push(i);
      else rows.push([i]);
    }
    const fits = (all: number[][]) => sum(all.map(high)) <= height && all.every((row) => wide(row) <= width);
    if (!fits(rows)) continue;
    // A crowded row hands its lowest pieces down, so that none lies alone below it.
    for (let r = rows.length - 1; r > 0; r--)
      while (rows[r - 1].length > rows[r].length + 1) {
        const evened = [rows[r - 1].slice(0, -1), [...rows[r - 1].slice(-1), ...rows[r]].sort(byHeight)];
        if (!fits([...rows.slice(0, r - 1), ...evened, ...rows.slice(r + 1)])) break;
        rows.splice(r - 1, 2, ...evened);
      }
    const spare = height - sum(rows.map(high));
    const places: Point[] = [];
    let top = tray.y + height / 2 - 3;
    for (const row of rows) {
      const rowHeight = high(row) + spare / rows.length;
      let left = -width / 2;
      for (const i of [...row].sort((a, b) => a - b)) {
        const room = wide([i]) + (width - wide(row)) / row.length;
        places[i] = { x: left + room / 2, y: top - rowHeight / 2 };
        left += room;
      }
      top -= rowHeight;
    }
    return { scale, places };
  }
}
