import type { Point } from '../../../engine';
import type { Spot } from '../../../engine/geometry';

export interface Island {
  places: readonly Spot[];
  /** Place numbers, from 1. */
  outs: readonly number[];
  links: readonly (readonly [number, number])[];
}

const corners = 40;

/** How far the land reaches from the middle in one direction, to go round a place by `room`. */
function reach([cx, cy]: Spot, angle: number, [x, y]: Spot, room: number): number {
  const [ux, uy] = [Math.cos(angle), Math.sin(angle)];
  const along = (x - cx) * ux + (y - cy) * uy;
  const aside = (x - cx) * uy - (y - cy) * ux;
  return Math.abs(aside) < room ? along + Math.sqrt(room * room - aside * aside) : 0;
}

export function middleOf(places: readonly Spot[]): Spot {
  const half = (at: 0 | 1) => {
    const row = places.map((spot) => spot[at]);
    return (Math.min(...row) + Math.max(...row)) / 2;
  };
  return [half(0), half(1)];
}

/** The outline of an island that holds all places and ways; what waits at the exits lies half in the water. */
export function shoreOf({ places, outs, links }: Island, room: number): Point[] {
  const middle = middleOf(places);
  const at = (p: number) => places[p - 1];
  const roomAt = (p: number) => (outs.includes(p) ? room - 56 : room);
  const rounds = places.map((spot, i) => ({ spot, room: roomAt(i + 1) }));
  for (const [a, b] of links)
    for (const share of [0.25, 0.5, 0.75])
      rounds.push({
        spot: [at(a)[0] + (at(b)[0] - at(a)[0]) * share, at(a)[1] + (at(b)[1] - at(a)[1]) * share],
        room: (roomAt(a) * (1 - share) + roomAt(b) * share) * 0.9,
      });
  const angles = Array.from({ length: corners }, (_, i) => (2 * Math.PI * i) / corners);
  let far = angles.map((angle) => Math.max(60, ...rounds.map((one) => reach(middle, angle, one.spot, one.room))));
  // Bays are rounded off, capes stay.
  for (let i = 0; i < 4; i++)
    far = far.map((r, k) => Math.max(r, (far[(k + 1) % corners] + far[(k + corners - 1) % corners]) / 2));
  return angles.map((angle, i) => ({
    x: Math.round(middle[0] + far[i] * Math.cos(angle)),
    y: Math.round(middle[1] + far[i] * Math.sin(angle)),
  }));
}
