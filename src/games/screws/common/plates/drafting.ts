// What the makers of plate games share. Never ships.
import { distance, signedArea } from '../../../../engine/geometry';
import type { Point } from '../../../../engine/math';
import { depthIn, type Plate } from './plates';

const markRadius: Record<string, number> = { face: 72, window: 66, eye: 46, spokes: 0 };

export const grid: Point[] = [];
for (let x = -310; x <= 310; x += 10) for (let y = -380; y <= 300; y += 10) grid.push({ x, y });

/** Whether a screw at this point leaves faces and windows in sight. */
export const sparesMarks = (plates: readonly Plate[], point: Point) =>
  plates.every(({ mark }) => !mark || distance(mark, point) >= markRadius[mark.kind]);

/** Where a screw has enough of the plate around it. */
export const seatsOn = ({ outline }: Plate) => grid.filter((point) => depthIn(outline, point) >= 27);

export function centreOfMass({ outline }: Plate): Point {
  const sum = { x: 0, y: 0 };
  for (const [i, b] of outline.entries()) {
    const a = outline.at(i - 1)!;
    const cross = a.x * b.y - b.x * a.y;
    sum.x += (a.x + b.x) * cross;
    sum.y += (a.y + b.y) * cross;
  }
  const sixfold = 6 * signedArea(outline);
  return { x: sum.x / sixfold, y: sum.y / sixfold };
}

/** By how many degrees a plate turns until it hangs straight below a pin. */
export function hangingTurn(plate: Plate, pin: Point): number {
  const { x, y } = centreOfMass(plate);
  return (Math.atan2(pin.x - x, pin.y - y) * 180) / Math.PI;
}
