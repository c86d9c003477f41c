import { type Node, node } from '../../engine';
import type { Spot } from '../replay/solution';
import { countedLabel } from './countedLabel';
import { movingTip } from './movingTip';
import type { Step } from './solutionMarks';
import type { PieceMove } from './TipSteps';

/** The end of one column goes to the end of another: from this place on, or all that are of one name. */
export interface Transfer {
  from: number;
  to: number;
  at?: number;
}

/** How pieces lie in columns, in a column's own space. */
export interface Columns {
  columns: readonly Node[];
  /** How far up the next piece lies, in a column of so many. */
  pitch(count: number): number;
  /** Both columns are tapped; otherwise the pieces are dragged. */
  isTapped?: boolean;
  /** Where the level tells how many lie in each column, and how it says so. */
  counts?: { places: readonly Node[]; text(count: number): string };
}

/** Where the end begins that is of one name. */
function endOf(column: readonly Node[]): number {
  return column.findLastIndex(({ name }) => name !== column.at(-1)!.name) + 1;
}

/** `movingTip()` for pieces that go from column to column. */
export function columnsTip(
  level: Node,
  { columns, pitch, isTapped = false, counts }: Columns,
  transfers: readonly Transfer[],
): Node {
  const items = columns.flatMap(({ children }) => children);
  const pieces = [...items];
  const count = counts?.places.map((place) => countedLabel(pieces, place));
  const [{ height }] = items;
  const contents = columns.map(({ children }) => [...children]);
  /** In the level's space, in which the copies lie, so that none slips under another column. */
  const placeIn = (column: number, at: number, raised = 0) => {
    const { length } = contents[column];
    const step = pitch(length);
    return level.toLocal(columns[column].toWorld({ x: 0, y: (Math.sign(step) * height) / 2 + at * step + raised }));
  };
  /** The middle of what the next piece leaves free. */
  const grip = (column: number, at: number): Spot => {
    const step = pitch(contents[column].length);
    const isLast = at === contents[column].length - 1;
    const { x, y } = placeIn(column, at, isLast ? 0 : (-Math.sign(step) * (height - Math.abs(step))) / 2);
    return [x, y];
  };
  const places = (column: number): PieceMove[] =>
    contents[column].map((piece, at) => ({ piece: pieces.indexOf(piece), to: placeIn(column, at) }));
  const steps = transfers.map(({ from, to, at = endOf(contents[from]) }): Step => {
    const begin = grip(from, isTapped ? contents[from].length - 1 : at);
    const moved = contents[from].splice(at);
    const landing = contents[to].push(...moved) - moved.length;
    const arrived = places(to);
    const counted = [from, to].flatMap((column) => count?.[column](counts!.text(contents[column].length)) ?? []);
    const settles = [...places(from), ...arrived.slice(0, landing), ...counted];
    const moves = arrived.slice(landing);
    const ways = [[begin, grip(to, landing)]];
    return isTapped ? { ways, taps: 2, isTapped, settles: [...settles, ...moves] } : { ways, taps: 0, moves, settles };
  });
  return movingTip(level, pieces, steps, (copyOf) => {
    const layer = node('pieces');
    copyOf(level).add(layer);
    for (const item of items) copyOf(item).moveTo(layer, 'pose');
  });
}
