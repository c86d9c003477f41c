import type { Spot } from '../../../../kits/replay/solution';

/** What a collider is. */
export const Tag = { deadly: 1, rope: 2, prey: 3, attacker: 4, ground: 5, killer: 6, hero: 7 } as const;

/** The links of ropes pass through everything: they only carry. */
export const Group = { link: 'ropeLink', solid: 'ropeSolid' } as const;

/** A rope from a peg, or from the piece of that number, to a piece: so many links of that length. */
export type Tie = readonly [from: number | Spot, to: number, links: number, link: number];

export const ropeStep = { every: 1 / 30, velocity: 8, position: 8 };
export const usualStep = { every: 1 / 60, velocity: 10, position: 10 };
