import type { Point } from '../../../engine';

/** From one crossing to the next. */
export const pitch = 200;
export const channelWidth = 88;
/** Short enough for others to cross before its bow and behind its stern. */
export const hull = { width: 66, height: 128 };
export const shipSpeed = 620;

/** Places count in half pitches from the lower left crossing: crossings lie where both numbers are even. */
export interface Ship {
  x: number;
  y: number;
  /** Quarter turns anticlockwise from straight up. */
  heading: number;
  /** "L" or "R" for each of the next crossings; after those it sails straight on. */
  turns: string;
}

export interface Harbour {
  idea?: string;
  /** Of crossings. */
  columns: number;
  rows: number;
  ships: readonly Ship[];
}
type Size = Pick<Harbour, 'columns' | 'rows'>;

const ahead = [
  [0, 1],
  [-1, 0],
  [0, -1],
  [1, 0],
];

export const pointOf = ({ columns, rows }: Size, x: number, y: number): Point => ({
  x: ((x - columns + 1) * pitch) / 2,
  y: ((y - rows + 1) * pitch) / 2,
});

/** The crossing at a ship's stern. */
export const crossingBefore = ({ x, y, heading }: Ship): Point => ({
  x: x - ahead[heading][0],
  y: y - ahead[heading][1],
});

/** The berths that a ship passes on its way out, as it would lie there; turns that it found no crossing for remain. */
export function courseOf({ columns, rows }: Size, ship: Ship): Ship[] {
  const course: Ship[] = [];
  let { x, y, heading, turns } = ship;
  do {
    [x, y] = [x + ahead[heading][0], y + ahead[heading][1]];
    if (turns) heading = (heading + (turns[0] === 'L' ? 1 : 3)) % 4;
    turns = turns.slice(1);
    [x, y] = [x + ahead[heading][0], y + ahead[heading][1]];
    course.push({ x, y, heading, turns });
  } while (x >= 0 && y >= 0 && x <= 2 * columns - 2 && y <= 2 * rows - 2);
  return course;
}
