/*
 * Lists the recipes of ten stages for makeStacks, in pairs of an easier and a harder one: 2 kinds
 * then 7, 4 then 7, 5 then 9. From the seventh on, the capacity is set to 5.
 */
import { makeStacks } from '../../../kits/makers/timedStacks';

export const make = () =>
  makeStacks('packMacarons', [
    { idea: 'one kind a box', kinds: 2, empty: [4] },
    { idea: 'one kind a box', kinds: 7, empty: [4, 4] },
    { idea: 'one empty box', kinds: 4, empty: [4] },
    { idea: 'one kind, two boxes', kinds: 7, twins: 2, empty: [4, 4] },
    { idea: 'room in bits', kinds: 5, spread: 1, spares: 2 },
    { idea: 'room in bits', kinds: 9, spread: 2 },
    { idea: 'longer boxes', kinds: 5, capacity: 5, empty: [5, 5] },
    { idea: 'longer boxes', kinds: 8, capacity: 5, empty: [5, 5], spares: 2 },
    { idea: 'longer boxes, room in bits', kinds: 7, capacity: 5, spread: 2 },
    { idea: 'longer boxes, room in bits', kinds: 9, capacity: 5, spread: 1, empty: [5] },
  ]);
