import type { Cell } from '../../../kits/grids/cells';
import { ExitGrid } from '../../../kits/grids/ExitGrid';

/** One step over the floor, by its letter. Rows count from the bottom. */
export const sides = { U: [1, 0], D: [-1, 0], L: [0, -1], R: [0, 1] } as const;
export type Side = keyof typeof sides;

export interface SeatData {
  type: number;
  /** Of its bottom-left cell. */
  row: number;
  col: number;
  rows: number;
  cols: number;
  /**
   * The letters of the sides across which nobody gets into its cells: for all cells, or "UL,DR" for each of them, in
   * rows from the bottom.
   */
  walls: string;
  /** Screwed to the floor. */
  fixed?: boolean;
}

export interface BusData {
  rows: number;
  cols: number;
  /** The rows that have a door in the right wall. */
  doors: number[];
  /** In the order of their passengers. */
  seats: SeatData[];
}

/** The walls of one of a seat's cells. */
export function wallsOf({ walls }: Pick<SeatData, 'walls'>, index: number): Side[] {
  const each = walls.split(',');
  return [...(each.length > 1 ? each[index] : walls)] as Side[];
}

/** A seat, and which of its cells are taken, in rows from the bottom. */
export interface Seat extends SeatData {
  satStates: boolean[];
}
/** One cell of a seat. */
export interface Place {
  seat: Seat;
  index: number;
}

export const cellOf = ({ seat, index }: Place): Cell => ({
  x: seat.row + Math.floor(index / seat.cols),
  y: seat.col + (index % seat.cols),
});

/** The floor of one bus, without nodes: for the rules and the maker. */
export class BrainOnBusMap {
  readonly rows: number;
  cols: number;
  readonly doors: readonly number[];
  readonly seats: Seat[];

  constructor({ rows, cols, doors, seats }: BusData) {
    this.rows = rows;
    this.cols = cols;
    this.doors = doors;
    this.seats = seats.map((seat) => ({ ...seat, satStates: Array<boolean>(seat.rows * seat.cols).fill(false) }));
  }

  get outCells(): Cell[] {
    return this.doors.map((row) => ({ x: row, y: this.cols - 1 }));
  }

  /** Whether the seat could stand there. */
  canHold(seat: SeatData, row: number, col: number): boolean {
    if (row < 0 || col < 0 || row + seat.rows > this.rows || col + seat.cols > this.cols) return false;
    return this.seats.every(
      (other) =>
        other === seat ||
        row >= other.row + other.rows ||
        other.row >= row + seat.rows ||
        col >= other.col + other.cols ||
        other.col >= col + seat.cols,
    );
  }

  /** The free cells for a kind, in the order in which they are offered. */
  getEmptySeats(type: number): Place[] {
    return this.seats
      .filter((seat) => seat.type === type)
      .flatMap((seat) => seat.satStates.flatMap((isTaken, index) => (isTaken ? [] : [{ seat, index }])));
  }

  /** The first free cell for a kind that has a route, and that route from the door on. */
  getPath(type: number, mindsWalls = true): (Place & { route: Cell[] }) | undefined {
    const grid = new ExitGrid(this.rows, this.cols, this.outCells);
    for (const seat of this.seats)
      for (const index of seat.satStates.keys()) {
        const { x, y } = cellOf({ seat, index });
        grid.setWalkable(x, y, false);
      }
    for (const place of this.getEmptySeats(type)) {
      const route = findShortestOutPath(grid, place, mindsWalls);
      if (route) return { ...place, route: route.toReversed() };
    }
    return undefined;
  }

  /** One more column, on the left. */
  addCol(): void {
    this.cols++;
    for (const seat of this.seats) seat.col++;
  }
}

function findShortestOutPath(grid: ExitGrid, place: Place, mindsWalls: boolean): Cell[] | undefined {
  const { x, y } = cellOf(place);
  const blockDirs = mindsWalls ? wallsOf(place.seat, place.index).map((side) => sides[side]) : [];
  return grid.findShortestOutPath(
    x,
    y,
    (from, to) =>
      from.x !== x || from.y !== y || !blockDirs.some(([up, right]) => to.x === x + up && to.y === y + right),
  );
}
