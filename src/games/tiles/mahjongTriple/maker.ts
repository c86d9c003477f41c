/*
 * Composes the drawn stages: where tiles hang, how their kinds are dealt and, for stages that
 * levels share, which layout a level plays instead. The order of places counts, because the board
 * lays later tiles over earlier ones; so straps and lying rows follow the columns they rest on.
 * `make` hands out the whole table by stage number.
 */
import { heap, heaps, loose, lying, mirrored, pyramid, rows, sideBySide, straps } from './shapes';
import { type DealRules, type Layout, type TripleLevel, MahjongType as Type } from './things';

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

/**
 * Six types of three triples make 54 kinds. The first three types are listed beforehand with one
 * triple each: `groupedDeal` takes its group from the head of the list, so one triple of each of
 * them comes last. These entries add no tiles, because the later number of a type replaces the
 * earlier one.
 */
const small = grouped([Type.中, Type.一饼, Type.五条, Type.东, Type.None, Type.北], 3, 3, 6);
/**
 * Nine types of four triples make 108 kinds, the last 18 of them the group. A layout may have at
 * most that many places; kinds beyond its places become the reserve.
 */
const large = grouped(
  [Type.发, Type.一条, Type.中, Type.一饼, Type.五条, Type.北, Type.九万, Type.白板, Type.九饼],
  4,
  6,
  7,
);

/**
 * Plain rules deal whole triples and keep no reserve, so their layouts need a number of places
 * that three divides. The bar has seven slots unless told otherwise.
 */
const plain = (typeNum: number, posNum = 7) => ({ typeNum, posNum });
const sides = [-230, 230];

/** The levels from the fifth on share their stages. Each has a layout of its own, and a second one that goes further. */
const layouts: Record<number, readonly [first: Layout, second: Layout]> = {
  6: [
    { idea: 'open at both ends', places: loose(rows([5, 7, 9, 7, 5])), rules: plain(6) },
    { idea: 'open at both ends', places: loose(rows([9, 7, 9, 7, 9, 7])), rules: plain(7) },
  ],
  7: [
    { idea: 'a pyramid', places: loose(pyramid(5, 4)), rules: plain(5) },
    { idea: 'a pyramid', places: loose(pyramid(7, 4)), rules: plain(6) },
  ],
  8: [
    { idea: 'heaps show only their top', places: loose(heaps(3, 3, 4, 200)), rules: plain(6) },
    { idea: 'heaps show only their top', places: loose(heaps(4, 3, 5, 170)), rules: plain(7) },
  ],
  9: [
    {
      idea: 'columns refill',
      places: mirrored([
        [0, 6],
        [2, 5],
        [1, 6],
      ]),
      rules: grouped([Type.西, Type.五饼, Type.一条, Type.发, Type.一万, Type.九饼, Type.南], 2, 3, 6),
    },
    {
      idea: 'columns refill',
      places: mirrored([
        [0, 9],
        [1.5, 7],
        [3, 5],
        [4, 4],
      ]),
      rules: grouped([Type.None, Type.西, Type.五万, Type.九条, Type.一饼, Type.东, Type.发, Type.九饼], 3, 5, 7),
    },
  ],
  10: [
    {
      idea: 'a pyramid among heaps',
      places: loose([...pyramid(3, 3), ...sides.flatMap((x) => [...heap(x, 90, 4), ...heap(x, -90, 4)])]),
      rules: plain(6),
    },
    {
      idea: 'a pyramid among heaps',
      places: loose([...pyramid(5, 4), ...[-240, -80, 80, 240].flatMap((x) => heap(x, 300, 6))]),
      rules: plain(7),
    },
  ],
  11: [
    {
      idea: 'rows lie across the columns',
      places: [
        ...mirrored([
          [0, 5],
          [0, 5],
          [0, 5],
        ]),
        ...loose(lying(8, 74)),
      ],
      rules: plain(6),
    },
    {
      idea: 'rows lie across the columns',
      places: [
        ...mirrored([
          [0, 6],
          [0, 6],
          [0, 6],
          [0, 6],
        ]),
        ...loose([...lying(9, 0), ...lying(9, 220)]),
      ],
      rules: plain(8),
    },
  ],
};
/**
 * Stage 9 takes the first layouts of levels 6 to 11, stage 13 the second ones. Level 5 has no
 * entry, so it plays the places that these stages have themselves.
 */
const ownLayouts = (at: 0 | 1) => Object.fromEntries(Object.entries(layouts).map(([level, both]) => [level, both[at]]));

// biome-ignore format: a stage a line
const stages: Record<number, TripleLevel> = {
  5: { idea: 'three alike vanish', places: mirrored([[2, 3], [1, 5], [0, 8]]), rules: { typeNum: 5, posNum: 7 } },
  3: { idea: 'read up the columns', places: mirrored([[0, 8], [2, 6], [4, 5]]), rules: { typeNum: 6, posNum: 7 } },
  7: { idea: 'straps hold two columns', places: [...mirrored([[2, 5], [1, 7], [0, 8]]), ...straps(141, [6.5, 2])], rules: { typeNum: 6, posNum: 7 } },
  1: { idea: 'a narrow bar', places: mirrored([[0, 7], [2, 7], [0, 8]]), rules: { typeNum: 3, posNum: 5 } },
  9: { idea: 'columns refill', places: sideBySide([[0, 5], [1, 5], [2, 6], [3, 6], [4, 6]]), layouts: ownLayouts(0), rules: small },
  11: { idea: 'read up the columns', places: mirrored([[1, 5], [0, 8], [1, 9], [3, 10]]), layouts: { 2: { places: mirrored([[0, 11], [0, 9], [2, 5], [3, 4]]), rules: plain(7) } }, rules: plain(7) },
  12: { idea: 'straps hold two columns', places: [...mirrored([[3, 6], [2, 8], [1, 10], [0, 11]]), ...straps(235, [8.5, 2]), ...straps(47, [10.5, 3])], layouts: { 4: { places: [...mirrored([[0, 8], [2, 8], [0, 8], [2, 8]]), ...straps(141, [7.5, 2])], rules: plain(6) } }, rules: plain(6) },
  13: { idea: 'columns refill', places: sideBySide([[0, 8], [1.5, 8], [3, 8], [1.5, 8], [0, 8], [1.5, 8], [3, 8]]), layouts: ownLayouts(1), rules: large },
};

/**
 * Copies each stage to add the solution, so the table above stays unchanged.
 */
export const make = (): Record<number, TripleLevel> =>
  Object.fromEntries(Object.entries(stages).map(([number, one]) => [number, { ...one, solution: [{ bot: 20 }] }]));
