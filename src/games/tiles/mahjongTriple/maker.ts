import { stage } from '../../../engine';
import { lostShare } from './deal';
import { type DealRules, rowStep, type Shape, type TripleLevel, MahjongType as Type } from './things';

/** The first row of a column, and how many tiles it has. */
type Column = readonly [top: number, length: number];

const sideBySide = (columns: readonly Column[]): Shape =>
  columns.flatMap((column, i) => hang(94 * (i - (columns.length - 1) / 2), column));
/** Given from the left column to the middle one. */
const mirrored = (half: readonly Column[]): Shape => sideBySide([...half, ...half.slice(0, -1).reverse()]);
/** Without a column in the middle, so that fewer tiles are open. */
const twofold = (half: readonly Column[]): Shape => sideBySide([...half, ...half.toReversed()]);
const hang = (x: number, [top, length]: Column) =>
  Array.from({ length }, (_, i) => [x, 400 - rowStep * (top + i)] as const);
/** Two short columns that lie across the seams of others, and hold both neighbours up. */
const straps = (x: number, column: Column) => [...hang(-x, column), ...hang(x, column)];

/** One triple of each of the first kinds comes last, so that the end is a mixture too. */
const grouped = (types: Type[], triples: number, last: number, posNum: number): Partial<DealRules> => ({
  isUseNewConfig: true,
  levelConfig: [
    ...types.slice(0, last).map((type) => ({ MahjongType: type, MahjongNum: 1 })),
    ...types.map((type) => ({ MahjongType: type, MahjongNum: triples })),
  ],
  MahjongGroupNum: [last],
  posNum,
});

const gap: Column = [0, 0];

// A level never hangs the same outline twice. Few columns are hard: fewer tiles are open. Those of one tile are gone at once.
// biome-ignore format: a shape a line
const smallShapes: Record<string, Shape> = {
  hill: mirrored([[2, 6], [1, 8], [0, 7]]),
  towers: twofold([[0, 9], [1, 7], gap]),
  stairs: sideBySide([[0, 5], [1, 5], [2, 6], [3, 6], [4, 6]]),
  straps: [...mirrored([[1, 7], [0, 8], [1, 7]]), ...straps(141, [4.5, 3])],
  comb: mirrored([[0, 8], [3, 4], [1, 7]]),
  arch: mirrored([[0, 9], [0, 7], [0, 3]]),
  'few long ones': sideBySide([[0, 10], [1, 10], [0, 10], [1, 10]]),
};
// biome-ignore format: a shape a line
const largeShapes: Record<string, Shape> = {
  hill: mirrored([[3, 8], [2, 10], [1, 11], [0, 11]]),
  valley: mirrored([[0, 8], [1, 8], [2, 8], [3, 8]]),
  wave: sideBySide([[0, 8], [1.5, 8], [3, 8], [1.5, 8], [0, 8], [1.5, 8], [3, 8]]),
  straps: [...mirrored([[2, 8], [0, 10], [1, 9], [0, 10]]), ...straps(141, [5.5, 4])],
  'bow tie': mirrored([[0, 12], [1.5, 9], [3, 6], [4, 4]]),
  'a gap aside': sideBySide([[0, 10], [1, 10], gap, [0, 9], [1, 9], [2, 9], [3, 9]]),
  'few long ones': twofold([[0, 10], [1, 10], [2, 10]]),
};

/** The levels from the fifth on share their stages. They get these shapes, the one that is lost least often first. */
function growingHarder(
  shapes: Record<string, Shape>,
  rules: Partial<DealRules>,
): Pick<TripleLevel, 'places' | 'shapes'> {
  stage.seed(1);
  const [places, ...later] = Object.values(shapes)
    .map((shape) => ({ shape, lost: lostShare({ places: shape, rules }, 1000) }))
    .sort((a, b) => a.lost - b.lost)
    .map(({ shape }) => shape);
  return { places, shapes: Object.fromEntries(later.map((shape, i) => [6 + i, shape])) };
}

const small = grouped([Type.中, Type.一饼, Type.五条, Type.东, Type.None, Type.北], 3, 3, 6);
const large = grouped(
  [Type.发, Type.一条, Type.中, Type.一饼, Type.五条, Type.北, Type.九万, Type.白板, Type.九饼],
  4,
  6,
  7,
);

// biome-ignore format: a stage a line
const stages: Record<number, TripleLevel> = {
  5: { idea: 'three alike vanish', places: mirrored([[2, 3], [1, 5], [0, 8]]), rules: { typeNum: 5, posNum: 7 } },
  3: { idea: 'read up the columns', places: mirrored([[0, 8], [2, 6], [4, 5]]), rules: { typeNum: 6, posNum: 7 } },
  7: { idea: 'straps hold two columns', places: [...mirrored([[2, 5], [1, 7], [0, 8]]), ...straps(141, [6.5, 2])], rules: { typeNum: 6, posNum: 7 } },
  1: { idea: 'a narrow bar', places: mirrored([[0, 7], [2, 7], [0, 8]]), rules: { typeNum: 3, posNum: 5 } },
  9: { idea: 'columns refill', ...growingHarder(smallShapes, small), rules: small },
  11: { idea: 'read up the columns', places: mirrored([[1, 5], [0, 8], [1, 9], [3, 10]]), shapes: { 2: mirrored([[0, 11], [0, 9], [2, 5], [3, 4]]) }, rules: { typeNum: 7, posNum: 7 } },
  12: { idea: 'straps hold two columns', places: [...mirrored([[3, 6], [2, 8], [1, 10], [0, 11]]), ...straps(235, [8.5, 2]), ...straps(47, [10.5, 3])], shapes: { 4: [...mirrored([[0, 8], [2, 8], [0, 8], [2, 8]]), ...straps(141, [7.5, 2])] }, rules: { typeNum: 6, posNum: 7 } },
  13: { idea: 'columns refill', ...growingHarder(largeShapes, large), rules: large },
};

export const make = (): Record<number, TripleLevel> =>
  Object.fromEntries(Object.entries(stages).map(([number, one]) => [number, { ...one, solution: [{ bot: 20 }] }]));
