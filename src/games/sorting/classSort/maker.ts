import { chainLesson, makeChains } from '../common/makers/chains';
import { makeStacks, stackLesson, stackPlans } from '../common/makers/stacks';
import { firstPrefab } from './groups';
import type { ClassSortLevel } from './level';

const kinds = 6;

/** From level 16 on: fruit, beads, fruit, gems, coins. */
const later = [
  'middle 4×4, bare 4×4, signs 3×5, signs 4×4, middle 5×4',
  'same 4×4, bare 5×4, same 4×5, middle 4×6, signs 5×4, middle 4×6, signs 4×4, bare 4×6',
  'bare 4×6, same 5×4, twins 4×4, twins 5×4, middle 5×5, signs 5×4, twins 4×6, signs 5×5',
  'long 5×3, bare 5×5, long 5×4, same 5×5, twins 5×5, same 5×4',
  'signs 5×5, middle 5×6, same 5×5, long 5×5, signs 5×6, bare 5×5, twins 5×6, middle 5×6, same 5×6, bare 5×6, signs 4×7, twins 5×5',
  'signs 4×7, bare 5×6, same 5×7, twins 5×7, signs 5×6, same 5×7',
].flatMap((row) => row.split(', '));

export function make(): Record<number, ClassSortLevel> {
  const birds = stackPlans(
    'one 3×4, runs 3×5, two 4×4, room 4×4, buried 4×5, half 5×4, one 4×5, clear 6×4, runs 5×5',
    0.1,
    0.7,
  );
  const boards = [
    chainLesson('hang a gem on its own kind', '1112', '22223', '333'),
    chainLesson('what hangs below comes along', '4452', '22244', '555'),
    chainLesson('a bare sign takes its own kind', '21133', '3', '13222'),
    makeChains('classSort 4', 'middle 4×3', 0.2, kinds),
    makeChains('classSort 5', 'signs 3×4', 0.4, kinds),
    stackLesson('call the top bird to its own kind', 4, '1112', '2221', ''),
    ...birds.map((plan, i) => makeStacks(`classSort birds ${i}`, plan, kinds)),
    ...later.map((plan, i) => makeChains(`classSort ${16 + i}`, plan, 0.35 + (0.62 * i) / later.length, kinds)),
  ];
  return Object.fromEntries(boards.map((board, i) => [firstPrefab + i, board]));
}
