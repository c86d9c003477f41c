/*
 * Hands six plans to the shared stack maker, each with its number of kinds and, where wanted,
 * empty columns, twins, spread or spares.
 */
import { makeStacks, type StackPlan } from '../../../kits/makers/timedStacks';

const plans: StackPlan[] = [
  { idea: 'one kind a column', kinds: 3, empty: [4, 4] },
  { idea: 'runs go whole', kinds: 8, empty: [4, 4], spares: 2 },
  { idea: 'room in bits', kinds: 4, spread: 1 },
  { idea: 'one kind, two columns', kinds: 7, twins: 2, spread: 1, empty: [4] },
  { idea: 'one empty column', kinds: 5, empty: [4], spares: 2 },
  { idea: 'room in bits', kinds: 9, spread: 2 },
];

export const make = () => makeStacks('chainVendingMachine', plans, true);
