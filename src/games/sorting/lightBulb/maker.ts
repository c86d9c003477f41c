/*
 * Makes the levels of the battery game from plans. makeStacks gets bulbPuzzle for the rules, and
 * make then adds the bulb signs and rewrites the stacks in the game's own battery numbers.
 */
import { assign } from '../../../engine';
import { makeStacks } from '../../../kits/makers/timedStacks';
import { isFinished, type Stack, type Stacks } from '../../../kits/stackSort/model';
import { puzzleOf } from '../../../kits/stackSort/solve';
import { kindOfBattery, MaxBatteryNum } from './LightBulbUtil';

const plans = [
  { idea: 'four alike light a bulb', kinds: 3, empty: [4, 4], bulbs: 'oo.o.' },
  { idea: 'only cases with a bulb count', kinds: 6, empty: [4, 4], bulbs: 'o.oo.ooo' },
  { idea: 'room in bits', kinds: 6, spread: 2, bulbs: 'oo.oo.oo', easiest: 0.34 },
  { idea: 'more types than bulbs', kinds: 7, empty: [4, 4], bulbs: 'oo.ooo...' },
  { idea: 'one type, two bulbs', kinds: 7, twins: 1, spread: 1, empty: [4], bulbs: 'oo.oooo.oo', easiest: 0.2 },
  { idea: 'nine bulbs, room in bits', kinds: 9, spread: 2, bulbs: 'ooo.oooo.oo' },
];

function bulbPuzzle({ bulbs }: { bulbs: string }) {
  const isClosed = (stack: Stack, i: number) => bulbs[i] === 'o' && isFinished(stack, MaxBatteryNum);
  // Stacks without a bulb don't count, so the plan with 7 kinds and 5 bulbs can be won while other
  // batteries still lie mixed.
  const isWon = (stacks: Stacks) => stacks.every((stack, i) => bulbs[i] !== 'o' || isClosed(stack, i));
  // Only the first run under a bulb can stay where it is.
  const runsToMove = (stacks: Stacks) =>
    stacks.flatMap((stack, i) => stack.filter((kind, at) => (at ? kind !== stack[at - 1] : bulbs[i] !== 'o'))).length;
  return {
    ...puzzleOf({ capacity: MaxBatteryNum, hasPlaces: true, isClosed, isWon }, runsToMove),
    // Stacks may trade places without changing the puzzle, hence the sort. The bulb sign stays in
    // front because a stack under a bulb isn't equal to the same one without.
    key: (stacks: Stacks) =>
      stacks
        .map((stack, i) => bulbs[i] + String.fromCharCode(...stack))
        .sort()
        .join(''),
  };
}

export function make() {
  const levels = makeStacks('lightBulb', plans, false, bulbPuzzle);
  for (const [i, { bulbs }] of plans.entries()) {
    // levels is numbered from 1 and plans from 0. Each kind becomes its index in kindOfBattery;
    // one not listed there would come out as -1.
    const stacks = (levels[i + 1].stacks as Stacks).map((stack) => stack.map((kind) => kindOfBattery.indexOf(kind)));
    assign(levels[i + 1], { bulbs, stacks });
  }
  return levels;
}
