import type { Spot } from '../../../kits/replay/solution';

export const floorY = -500;
/** Where the eye on top of a stone waits, how far it must rise, and how far it can fall. */
export const stone = { y: -160, lift: 90, fall: 84, width: 190, bottom: 140 };
/** From a gear's axle to its magnet. */
export const arm = 85;
/** Degrees a second, clockwise; slower where two nuts must lie ready before the first magnet comes. */
export const gearSpeed = { usual: 60, forTwoNuts: 45 };
export const connectorScale = 0.8;

/** Where a nut waits for the gear's magnet: on its round, as near as can be to the stone at `x`. */
export function waitingPlace([gearX, gearY]: Spot, x: number): Spot {
  const share = arm / Math.hypot(x - gearX, stone.y - gearY);
  return [gearX + (x - gearX) * share, gearY + (stone.y - gearY) * share];
}
