import { makeStacks, type StackPlan } from '../../../kits/makers/timedStacks';

type Idea = (kinds: number) => StackPlan;

const plain: Idea = (kinds) => ({ idea: 'one colour each', kinds, empty: [4, 4] });
const single: Idea = (kinds) => ({ idea: 'one empty holder', kinds, empty: [4] });
const bits: Idea = (kinds) => ({ idea: 'room in bits', kinds, spread: kinds < 6 ? 1 : 2 });
const twins: Idea = (kinds) => ({ idea: 'one colour, two holders', kinds: kinds - 2, twins: 2, empty: [4, 4] });
const short: Idea = (kinds) => ({ idea: 'a short holder', kinds, empty: [4, 2] });
const shorts: Idea = (kinds) => ({ idea: 'only short holders', kinds, empty: [3, 2, 1] });
const shortBits: Idea = (kinds) => ({ idea: 'short holders, room in bits', kinds, spread: 1, empty: [2, 1] });
const all: Idea = (kinds) => ({
  idea: 'twins, short holders, room in bits',
  kinds: kinds - 2,
  twins: 2,
  spread: 1,
  empty: [2, 1],
});

/** A small stage that shows an idea, and a large one. */
const levels: [Idea, number, Idea, number][] = [
  [single, 2, plain, 5],
  [plain, 4, plain, 7],
  [single, 3, plain, 8],
  [bits, 4, bits, 6],
  [single, 4, bits, 7],
  [twins, 5, twins, 9],
  [short, 4, short, 6],
  [bits, 5, short, 7],
  [plain, 7, plain, 10],
  [shorts, 4, shorts, 6],
  [short, 5, bits, 9],
  [shorts, 5, twins, 11],
  [shortBits, 4, shortBits, 6],
  [single, 5, shorts, 8],
  [bits, 7, short, 8],
  [shortBits, 5, shortBits, 8],
  [all, 6, all, 8],
  [shorts, 6, bits, 10],
  [single, 5, shorts, 9],
  [short, 7, all, 10],
  [shortBits, 6, shorts, 10],
  [all, 8, all, 11],
];

export const make = () =>
  makeStacks(
    'bunchWool',
    levels.flatMap(([first, few, second, many]) => [first(few), second(many)]),
  );
