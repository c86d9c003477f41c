import { makeStacks, type StackPlan } from '../../../kits/makers/timedStacks';

type Idea = (kinds: number) => StackPlan;

const plain: Idea = (kinds) => ({ idea: 'one colour each', kinds, empty: [4, 4] });
const single: Idea = (kinds) => ({ idea: 'one empty holder', kinds, empty: [4] });
const bits: Idea = (kinds) => ({ idea: 'room in bits', kinds, spread: kinds < 6 ? 1 : 2 });
const twins: Idea = (kinds) => ({ idea: 'one colour, two holders', kinds: kinds - 2, twins: 2, empty: [4, 4] });
const short: Idea = (kinds) => ({ idea: 'a short holder', kinds, empty: [4, 2] });
const shorts: Idea = (kinds) => ({ idea: 'only short holders', kinds, empty: [3, 2, 1] });
/** Their wool has to come off, for they never hold a whole colour. */
const dressed: Idea = (kinds) => ({
  idea: 'short holders wear wool',
  kinds,
  dressed: [2, 2],
  empty: kinds < 5 ? [4] : [4, 4],
});
const shortBits: Idea = (kinds) => ({ idea: 'short holders, room in bits', kinds, spread: 1, empty: [2, 1] });
const all: Idea = (kinds) => ({
  idea: 'twins, short holders, room in bits',
  kinds: kinds - 2,
  twins: 2,
  spread: 1,
  empty: [2, 1],
});

/**
 * A small stage that shows an idea, and a large one; every fourth level both are small. Up to the tenth level, every
 * second one at least has a new idea.
 */
const levels: [Idea, number, Idea, number][] = [
  [single, 2, plain, 4],
  [bits, 4, bits, 5],
  [twins, 5, twins, 7],
  [short, 4, short, 6],
  [single, 4, short, 4],
  [shorts, 4, shorts, 6],
  [dressed, 4, twins, 8],
  [shortBits, 4, shortBits, 6],
  [dressed, 5, single, 4],
  [all, 6, all, 7],
  [single, 4, bits, 7],
  [short, 5, shorts, 7],
  [shorts, 5, shortBits, 4],
  [bits, 6, short, 7],
  [shortBits, 5, shortBits, 7],
  [single, 5, shorts, 7],
  [all, 7, single, 4],
  [shorts, 6, bits, 7],
  [plain, 6, short, 8],
  [short, 6, all, 8],
  [shortBits, 6, shorts, 7],
  [all, 7, all, 8],
];

/** Fewer and fewer plain players win, and every fourth level is a breather. */
function luckFor(level: number): [first: number, second: number] {
  const left = 1 - level / levels.length;
  return [0.35 + 0.55 * left, (level % 4 ? 0.9 : 1.15) * (0.14 + 0.6 * left ** 1.7)];
}

export const make = () =>
  makeStacks(
    'bunchWool',
    levels.flatMap(([first, few, second, many], i) => {
      const [luck, next] = luckFor(i);
      return [
        { ...first(few), luck },
        { ...second(many), luck: next },
      ];
    }),
  );
