import type { Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { apart } from './LensDef';

/** Whether the lens meets each of these places alone. */
export const areApart = (places: readonly Point[]): boolean =>
  places.every((a, i) => places.slice(0, i).every((b) => distance(a, b) > apart));

/** The first so many of the places that keep apart; fewer if there are not enough. For makers. */
export function spread<P extends Point>(places: readonly P[], count: number, taken: readonly Point[] = []): P[] {
  const chosen: P[] = [];
  for (const place of places)
    if (chosen.length < count && [...taken, ...chosen].every((other) => distance(place, other) > apart + 4))
      chosen.push(place);
  return chosen;
}

/** The first draft that comes out. */
export function firstOf<T>(what: string, draft: () => T | undefined): T {
  for (let tries = 0; tries < 300; tries++) {
    const made = draft();
    if (made) return made;
  }
  throw new Error(`No room for ${what}.`);
}
