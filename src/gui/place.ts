/**
 * Where an object rests in its parent. Distances to two opposite sides stretch it, one side holds it there,
 * none centres it; `dx` and `dy` shift it from there.
 */
export interface Place {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  dx?: number;
  dy?: number;
  w?: number;
  h?: number;
  /** Which point `x` and `y` mean, as shares of the size; the upper left corner without it. */
  anchor?: readonly [number, number];
}

export const placeKeys = ['left', 'right', 'top', 'bottom', 'dx', 'dy', 'w', 'h', 'anchor'] as const;

/** The length between two sides, when both are given. */
export function stretched(near: number | undefined, far: number | undefined, room: number): number | undefined {
  return near === undefined || far === undefined ? undefined : room - near - far;
}

/** Where the near edge rests along one axis. */
export function resting(
  near: number | undefined,
  far: number | undefined,
  shift = 0,
  room: number,
  length: number,
): number {
  if (near !== undefined) return near + shift;
  if (far !== undefined) return room - far - length + shift;
  return (room - length) / 2 + shift;
}
