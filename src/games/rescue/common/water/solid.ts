import { component } from '../../../../engine';
import { BodyPolygon, RigidBody } from '../../../../engine/physics';
import type { Spot } from '../../../../kits/replay/solution';

export const pointOf = ([x, y]: Spot) => ({ x, y });

/** The outline of a straight wall between two points. */
function bar([ax, ay]: Spot, [bx, by]: Spot, thickness: number): Spot[] {
  const share = thickness / 2 / Math.hypot(bx - ax, by - ay);
  const [dx, dy] = [(bx - ax) * share, (by - ay) * share];
  // Pointed, so that walls meet without a crack and no drop stays on an end.
  // biome-ignore format: a row of points
  return [[ax - dx, ay - dy], [ax + dy, ay - dx], [bx + dy, by - dx], [bx + dx, by + dy], [bx - dy, by + dx], [ax - dy, ay + dx]];
}

export const barsAlong = (way: readonly Spot[], thickness: number): Spot[][] =>
  way.slice(1).map((to, i) => bar(way[i], to, thickness));

/** Makes a node hold liquid back within these outlines. */
export const solid = (outlines: readonly (readonly Spot[])[]) => [
  component(RigidBody, { type: 'static' }),
  outlines.map((outline) => component(BodyPolygon, { points: outline.map(pointOf) })),
];

/** Pictures count y downwards. */
const flipped = (way: readonly Spot[]): Spot[] => way.map(([x, y]) => [x, -y]);
export const pathOf = (way: readonly Spot[]) => `M${flipped(way).join('L')}`;
