import { type Cell, steps } from '../../../kits/grids/cells';

export enum SliderDir {
  None,
  Left,
  Right,
  Up,
  Down,
}

/** Lines from the top; 1 is an obstacle, 0 a free cell. */
export type MapMatrix = readonly (readonly number[])[];

const stepOf = [{ x: 0, y: 0 }, steps.left, steps.right, steps.up, steps.down];

export const beyond = ({ x, y }: Cell, dir: SliderDir): Cell => ({ x: x + stepOf[dir].x, y: y + stepOf[dir].y });

/** The cells of a slide, the painter's own first. */
export function roadOf(map: MapMatrix, from: Cell, dir: SliderDir): Cell[] {
  const road = [from];
  if (dir === SliderDir.None) return road;
  for (let next = beyond(from, dir); map[next.x]?.[next.y] === 0; next = beyond(next, dir)) road.push(next);
  return road;
}
