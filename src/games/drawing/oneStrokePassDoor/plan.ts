import type { Rect } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';

/** Lines of letters from the top: the cells of one letter are a room, always a rectangle. */
export type Rooms = readonly string[];
export const outside = '.';
export const [cellWidth, cellHeight] = [166, 184];
const [columns, lines] = [3, 4];
export const house = { width: columns * cellWidth, height: lines * cellHeight };
/** The way round the house. */
export const yard = 100;
const wallWidth = 22;
export const doorWidth = 100;
/** Deep enough for a finger to be seen going in and coming out. */
const doorDepth = 40;

/** One cell's length of wall between two rooms: the left or upper one first. */
export interface Side {
  at: Spot;
  upright: boolean;
  rooms: readonly [string, string];
}

export const middleOf = (line: number, column: number): Spot => [
  (column - (columns - 1) / 2) * cellWidth,
  ((lines - 1) / 2 - line) * cellHeight,
];

export function sidesOf(rooms: Rooms): Side[] {
  const roomAt = (line: number, column: number) => rooms[line]?.[column] ?? outside;
  const sides: Side[] = [];
  for (let line = 0; line <= lines; line++)
    for (let column = 0; column <= columns; column++) {
      const here = roomAt(line, column);
      sides.push({ at: middleOf(line, column - 0.5), upright: true, rooms: [roomAt(line, column - 1), here] });
      sides.push({ at: middleOf(line - 0.5, column), upright: false, rooms: [roomAt(line - 1, column), here] });
    }
  return sides.filter(({ rooms: [a, b] }) => a !== b);
}

function boxAlong([x, y]: Spot, upright: boolean, from: number, to: number, depth: number): Rect {
  return upright
    ? { x: x - depth / 2, y: y + from, width: depth, height: to - from }
    : { x: x + from, y: y - depth / 2, width: to - from, height: depth };
}

/** Around the door's own middle; it reaches a little into its posts. */
export const doorBox = ({ upright }: Side): Rect =>
  boxAlong([0, 0], upright, -doorWidth / 2 - 2, doorWidth / 2 + 2, doorDepth);

/** `doors` are indices of sides; of those only the two posts are left. */
export const wallsOf = (sides: readonly Side[], doors: readonly number[]): Rect[] =>
  sides.flatMap(({ at, upright }, i) => {
    const end = ((upright ? cellHeight : cellWidth) + wallWidth) / 2;
    const wall = (from: number, to: number) => boxAlong(at, upright, from, to, wallWidth);
    return doors.includes(i) ? [wall(-end, -doorWidth / 2), wall(doorWidth / 2, end)] : [wall(-end, end)];
  });

/** The place before a door, in one of its two rooms. */
export function before({ at: [x, y], upright, rooms }: Side, room: string): Spot {
  const step = room === rooms[0] ? -52 : 52;
  return upright ? [x + step, y] : [x, y - step];
}
