import type { Plan } from './plan';

const drawn = [
  // A cottage.
  ['./####\\.', '########', '.######.', '.######.', '.######.', '.######.'],
  // A house of cake.
  ['../##\\..', '..####..', '.######.', '.######.', '########', '########', '########'],
  // A corner shop.
  ['/######\\', '########', '########', '########', '########', '########', '########'],
  // A school with a clock tower.
  ['.../#\\...', '...###...', '.#######.', '#########', '.#######.', '.#######.', '.#######.', '.#######.'],
  // A castle with a shut gate.
  ['/#\\../#\\', '###..###', '########', '########', '########', '########', '###WW###', '###WW###'],
  // A villa with a lower wing.
  ['./####\\...', '########..', '.######...', '.#########', '.########.', '.########.', '.########.', '.########.'],
] as const satisfies readonly Plan[];

type Each<L, T> = { readonly [K in keyof L]: T };
/** One entry for each house, in the order of the levels. */
export type PerHouse<T> = Each<typeof drawn, T>;

export const plans: PerHouse<Plan> = drawn;
