/*
 * Makes the boards of all levels: hand-set lessons first, then boards made from short plans.
 */
import { chainLesson, makeChains, refineChains } from '../common/makers/chains';
import { makeStacks, stackLesson, stackPlans } from '../common/makers/stacks';
import { firstPrefab } from './groups';
import type { ClassSortLevel } from './level';

const kinds = 6;

/** From level 16 on: fruit, beads, fruit, gems, coins. */
const later = [
  'middle 4×3, bare 4×3, signs 4×3, signs 5×2, middle 5×3',
  'same 4×3, bare 5×3, same 6×2, middle 6×2, signs 5×3, bare 6×2, signs 6×2, middle 5×2',
  'twins 5×2, same 6×2, bare 5×2, twins 6×2, middle 6×2, signs 6×2, bare 6×2, middle 5×2',
  'long 5×2, middle 6×2, long 5×2, bare 6×2, signs 5×2, long 5×2',
  'middle 6×2, bare 5×2, long 6×2, signs 6×2, middle 5×2, bare 6×2, signs 6×2, bare 5×2, middle 6×2, bare 6×2, signs 6×2, long 6×2',
  'bare 5×2, middle 6×2, long 6×2, signs 6×2, middle 5×2, bare 6×2',
].flatMap((row) => row.split(', '));

/** The share of hasty players who may win: fewer and fewer down to a sixth, and a few more on every fifth level. */
const luckFor = (i: number) => Math.max(i % 5 ? 0.16 : 0.2, 0.85 - 0.045 * i);

/**
 * The hasty players' share starts at 0.85 on level 16 and falls by 0.045 a level. On level 31,
 * where i is 15, 0.175 is left, which the floor for every fifth level lifts to 0.2.
 */
export function make(): Record<number, ClassSortLevel> {
  const birds = stackPlans(
    'one 3×4, runs 3×5, two 4×4, room 4×4, buried 4×5, half 5×4, one 4×5, clear 6×4, runs 5×5',
    0.1,
    0.7,
  );
  // The order here is the order of the levels. Six boards and nine bird plans fill levels 1 to 15,
  // so the later plans start at 16, as their names say. An entry put in or taken out shifts all
  // that follow, and the runs in groups.ts must then shift too.
  const boards = [
    chainLesson('hang a gem on its own kind', '1112', '22223', '333'),
    chainLesson('what hangs below comes along', '4452', '22244', '555'),
    chainLesson('a bare sign takes its own kind', '21133', '3', '13222'),
    makeChains('classSort 4', 'middle 4×3', 0.2, kinds),
    makeChains('classSort 5', 'signs 3×4', 0.4, kinds),
    stackLesson('call the top bird to its own kind', 4, '1112', '2221', ''),
    ...birds.map((plan, i) => makeStacks(`classSort birds ${i}`, plan, kinds)),
    ...later.map((plan, i) => refineChains(`classSort ${16 + i}`, plan, luckFor(i), kinds)),
  ];
  return Object.fromEntries(boards.map((board, i) => [firstPrefab + i, board]));
}
