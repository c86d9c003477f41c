import type { Cell } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';

export const town = new CellLayout(7, 5, 138, 144);

/** The cars' colours, as the tips call them. */
export const colourNames = {
  berry: '红色',
  pink: '粉色',
  sky: '蓝色',
  orange: '橙色',
  leaf: '绿色',
  teal: '青色',
  sun: '黄色',
  grape: '紫色',
} as const;
export type CarColour = keyof typeof colourNames;

export interface Car {
  colour: CarColour;
  /** Its start, its bends and its parking place, each as line and column. */
  road: readonly (readonly [number, number])[];
}

export interface ParkingLevel {
  idea?: string;
  cars: readonly Car[];
  /** The order in which they drive. */
  solution: string[];
}

export const cornersOf = ({ road }: Pick<Car, 'road'>): Cell[] => road.map(([x, y]) => ({ x, y }));

/** The numbers of all cells of a road, in the order of driving. */
export function cellsOf(car: Pick<Car, 'road'>): number[] {
  const [first, ...corners] = cornersOf(car).map((cell) => town.indexOf(cell));
  const cells = [first];
  for (const corner of corners) {
    const far = corner - cells.at(-1)!;
    const step = Math.sign(far) * (Math.abs(far) < town.columns ? 1 : town.columns);
    while (cells.at(-1) !== corner) cells.push(cells.at(-1)! + step);
  }
  return cells;
}

/** Whether one of those who wait stands on the car's road: it gets through only if that one leaves in time. */
export const isBarred = (car: Pick<Car, 'road'>, waiting: readonly Pick<Car, 'road'>[]): boolean =>
  waiting.some((other) => cellsOf(car).includes(cellsOf(other)[0]));
