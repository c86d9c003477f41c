import type { Dice } from '../../../../../kits/makers/Dice';
import type { Solution, Spot } from '../../../../../kits/replay/solution';
import { board, type DrawnLevel, drawnWaterSpeed, startWord, wordOf } from '../boards';

/** Taps stand in the top row of a grid of cells, jars under the bottom row; walls lie between cells. */
export interface MazeRecipe {
  idea: string;
  columns: number;
  rows: number;
  taps: number;
  jars: number;
  /** The number of ports of each device. */
  devices?: readonly number[];
  /** The share of needless walls that is left out. */
  open: number;
  /** A wall runs right across. */
  cut?: boolean;
  /** Joining each jar to the tap above it takes too long. */
  crossed?: boolean;
  byItself?: boolean;
}

export interface Maze extends Omit<DrawnLevel, 'theme'> {
  solution: Solution;
  /** The lines of the solution, and how many cells they pass. */
  ways: Spot[][];
  length: number;
}

const area = { left: -345, width: 690, top: 440, height: 752 };
const fillSeconds = 0.8;

export function draftMaze(recipe: MazeRecipe, dice: Dice): Maze | undefined {
  const { columns, rows, devices: sizes = [], byItself } = recipe;
  const [wide, high] = [area.width / columns, area.height / rows];
  const column = (cell: number) => cell % columns;
  const row = (cell: number) => Math.floor(cell / columns);
  const corner = (c: number, r: number): Spot => [Math.round(area.left + c * wide), Math.round(area.top - r * high)];
  const middle = (cell: number) => corner(column(cell) + 0.5, row(cell) + 0.5);
  const cells = Array.from({ length: columns * rows }, (_, i) => i);
  const beside = (cell: number) =>
    cells.filter((other) => Math.abs(column(cell) - column(other)) + Math.abs(row(cell) - row(other)) === 1);

  const inRow = (r: number, count: number) =>
    dice
      .mix(cells.filter((cell) => row(cell) === r))
      .slice(0, count)
      .sort((a, b) => a - b);
  const taps = inRow(0, recipe.taps);
  const jars = inRow(rows - 1, recipe.jars);
  const tubWidth = recipe.jars > 3 ? 165 : 210;
  if (jars.some((cell, i) => i > 0 && (cell - jars[i - 1]) * wide < tubWidth)) return undefined;
  // Tanks need a cell between them.
  if (columns > 4 && taps.some((cell, i) => cell - taps[i - 1] === 1)) return undefined;
  const taken = new Set([...taps, ...jars]);
  const devices = sizes.map((size) => {
    const ports = [dice.pick(cells)];
    while (ports.length < size) ports.push(dice.pick(beside(ports[ports.length - 1])));
    return ports;
  });
  for (const cell of devices.flat()) {
    if (taken.has(cell) || row(cell) === 0 || row(cell) === rows - 1) return undefined;
    taken.add(cell);
  }

  // A tree of passages over the free cells, some more by chance, and a door or two for each port.
  const cutBelow = recipe.cut ? Math.min(...devices[0].map(row)) : -1;
  const passes = cells.map(() => new Set<number>());
  const region = [...cells];
  const pairs = cells.flatMap((a) => beside(a).flatMap((b) => (b > a ? [[a, b]] : [])));
  for (const [a, b] of dice.mix(pairs)) {
    if (row(a) === cutBelow && row(b) > cutBelow) continue;
    const ports = [a, b].filter((cell) => taken.has(cell));
    const isNeeded = ports.length ? !passes[ports[0]].size : region[a] !== region[b];
    if (ports.length > 1 || !(isNeeded || dice.chance(recipe.open))) continue;
    passes[a].add(b);
    passes[b].add(a);
    const [old, joined] = [region[a], region[b]];
    if (!ports.length) for (const cell of cells) if (region[cell] === old) region[cell] = joined;
  }
  if (cells.some((cell) => !passes[cell].size)) return undefined;

  // A line ends at the first free port that it touches, so none leads through another.
  const waysFrom = (start: number) => {
    const ways = new Map([[start, [start]]]);
    for (const [cell, way] of ways)
      if (cell === start || !taken.has(cell))
        for (const next of passes[cell]) if (!ways.has(next)) ways.set(next, [...way, next]);
    return ways;
  };
  const ways = new Map([...taken].map((cell) => [cell, waysFrom(cell)]));
  const secondsOf = (way: readonly number[]) =>
    way.reduce((sum, cell, i) => (i ? sum + (row(cell) === row(way[i - 1]) ? wide : high) : 0), 0) / drawnWaterSpeed;

  let best: { seconds: number; lines: number[][] } | undefined;
  const search = (
    wet: readonly (readonly [number, number])[],
    free: readonly number[],
    lines: number[][],
    seconds: number,
  ) => {
    if (best && seconds >= best.seconds) return;
    if (!free.some((cell) => jars.includes(cell))) best = { seconds, lines };
    if (!wet.length) return;
    const [[from, since], ...rest] = wet;
    search(rest, free, lines, seconds);
    for (const to of free) {
      const way = ways.get(from)!.get(to);
      if (!way) continue;
      const arrival = since + secondsOf(way);
      const joined = devices.find((ports) => ports.includes(to)) ?? [to];
      const outlets = joined.flatMap((cell) => (cell === to ? [] : [[cell, arrival] as const]));
      search(
        [...rest, ...outlets],
        free.filter((cell) => !joined.includes(cell)),
        [...lines, way],
        Math.max(seconds, arrival),
      );
    }
  };
  search(
    taps.map((cell) => [cell, 0]),
    [...jars, ...devices.flat()],
    [],
    0,
  );
  if (!best) return undefined;
  const { lines } = best;
  if (!devices.every((ports) => lines.some((way) => ports.includes(way[0])))) return undefined;
  const seconds = Math.ceil(best.seconds + fillSeconds + 0.3);
  if (recipe.crossed) {
    // Even with every corner cut.
    const isLate = (way?: number[]) => way && 0.72 * secondsOf(way) + fillSeconds > seconds;
    if (!jars.some((jar, i) => isLate(ways.get(taps[Math.min(i, taps.length - 1)])!.get(jar)))) return undefined;
  }
  // Lines that share a passage would hide each other.
  const passed = lines.flat();
  if (passed.length - new Set(passed).size > 1) return undefined;

  const walls: [number, number, number, number][] = [];
  for (const [a, b] of pairs) {
    if (passes[a].has(b)) continue;
    const [c, r] = [column(b), row(b)];
    const [from, to] = row(a) === r ? [corner(c, r + 1), corner(c, r)] : [corner(c, r), corner(c + 1, r)];
    // Up to the roof, so that no line slips over it.
    walls.push([...from, to[0], r === 0 ? board.roof - 14 : to[1]]);
  }
  walls.push([...corner(0, rows), ...corner(columns, rows)]);
  const drawn = lines.map((way) => way.map(middle));
  return {
    taps: taps.map(middle),
    jars: jars.map(middle),
    devices: devices.map((ports) => ports.map(middle)),
    walls,
    seconds,
    byItself,
    solution: [...drawn.map(wordOf), ...(byItself ? [] : [startWord])],
    ways: drawn,
    length: passed.length,
  };
}
