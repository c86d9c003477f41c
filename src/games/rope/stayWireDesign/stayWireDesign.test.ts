/*
 * Plays single drags on a kite board and checks the result and the place of each pin afterwards.
 * Slots 0 to 3 are the kite's corners and 4 and 5 are spares; the lists of a case give the slot of
 * each pin in the wire's order.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Node } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Spot } from '../../../kits/replay/solution';
import { wireLevel } from './level';
import { cornersOf, placeOf } from './signs';

const slots: Spot[] = [...cornersOf('kite'), [8, 8], [0, 8]];
/**
 * A number without a slot, such as 9, means the middle of the lattice, where this board has no
 * slot.
 */
const way = (...stops: number[]) => stops.map((slot) => placeOf(slots[slot] ?? [4, 4]));
const move = (from: number, to: number) => ({ drag: way(from, to) });

test.each<[string, start: number[], Move[], end: number[], win?: boolean]>([
  ['the round may begin anywhere', [2, 3, 0, 4], [move(4, 1)], [2, 3, 0, 1], true],
  ['and go the other way', [3, 2, 1, 4], [move(4, 0)], [3, 2, 1, 0], true],
  ['the right slots in a wrong order', [0, 2, 1, 4], [move(4, 3)], [0, 2, 1, 3]],
  ['pins never swap', [0, 2, 1, 3], [move(2, 1)], [0, 2, 1, 3]],
  ['a drop beside all slots goes back', [0, 2, 1, 3], [move(2, 9)], [0, 2, 1, 3]],
  ['a second finger moves nothing', [0, 2, 1, 3], [{ ...move(2, 4), with: way(1, 5) }], [0, 4, 1, 3]],
])('%s', (_, pins, solution, end, win = undefined) => {
  let level!: Node;
  const ending = tryLevel({
    kind: GameTypeDef.StayWireDesign,
    folder: 'stayWireDesign',
    level: () => (level = wireLevel({ sign: 'kite', slots, pins, solved: [] }, 88001)),
    solution,
    seconds: 0.5,
  });
  // Undefined stands for a level that has not ended, neither won nor lost.
  expect(ending.win).toBe(win);
  expect(level.child('moveNodes')!.children.map(({ x, y }) => [x, y])).toEqual(way(...end));
});
