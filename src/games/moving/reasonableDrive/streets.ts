import type { Point } from '../../../engine';
import type { Leaving } from '../../../kits/makers/leaveFirst';

export const columns = 4;
export const rows = 5;
export const pitch = 196;
const middleY = -10;

/** Column and row, from the lower left. */
export type Junction = readonly [column: number, row: number];

/** It stands between two junctions and looks at `ahead`; there it turns left (1), right (−1) or not at all. */
export interface Car {
  ahead: Junction;
  /** In quarter turns from the right, anticlockwise. */
  heading: number;
  turn: number;
}

export function next([column, row]: Junction, heading: number): Junction {
  const quarter = (heading + 4) % 4;
  return [column + [1, 0, -1, 0][quarter], row + [0, 1, 0, -1][quarter]];
}
export const behind = ({ ahead, heading }: Car) => next(ahead, heading + 2);
export const isInTown = ([column, row]: Junction) => column >= 0 && column < columns && row >= 0 && row < rows;

export const pointOf = ([column, row]: Junction): Point => ({
  x: (column - (columns - 1) / 2) * pitch,
  y: (row - (rows - 1) / 2) * pitch + middleY,
});
export const standOf = (car: Car) =>
  pointOf([(car.ahead[0] + behind(car)[0]) / 2, (car.ahead[1] + behind(car)[1]) / 2]);

/** The junctions that it passes, and the first place out of town. */
export function routeOf({ ahead, heading, turn }: Car): Junction[] {
  const route = [ahead];
  while (isInTown(route.at(-1)!)) route.push(next(route.at(-1)!, heading + turn));
  return route;
}

/** After how many junctions a car meets one that stands; −1 if never. */
export function meeting(car: Car, other: Car): number {
  const ends = [`${other.ahead}`, `${behind(other)}`];
  return routeOf(car).findIndex(
    (junction, i, route) => ends.includes(`${junction}`) && ends.includes(`${route[i + 1]}`),
  );
}

export const traffic: Leaving<Car> = {
  overlap: (a, b) => standOf(a).x === standOf(b).x && standOf(a).y === standOf(b).y,
  blocks: (other, car) => meeting(car, other) >= 0,
};
