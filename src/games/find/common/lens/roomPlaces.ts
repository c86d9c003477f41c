import type { Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { boxOf, middleOf, type Placed } from '../scenes/things';

/** Where the lens lies at first in a room. */
export const roomStart = [0, -330] as const;

export function placeOf(thing: Placed): Point {
  const [x, y] = middleOf(boxOf(thing));
  return { x, y };
}

/** Neither under the bar, nor at the screen's edge or its keys, nor in the glass before it has been moved. */
export const isGoodHideout = (place: Point): boolean =>
  place.y < 290 &&
  Math.abs(place.x) < (place.y < -450 ? 240 : 320) &&
  distance(place, { x: roomStart[0], y: roomStart[1] }) > 140;
