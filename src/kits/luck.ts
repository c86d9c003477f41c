import { type Random, seeded } from '../engine/random';

let source = seeded(1);

/** What the kits' draws use: the running game's own source, once it has been handed in. */
export const luck: Random = () => source();

export function drawFrom(random: Random): void {
  source = random;
}
