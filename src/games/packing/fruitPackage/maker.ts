/*
 * Lays out the twenty stages of the fruit game and hands them, each with a line on its idea, to
 * the shared stage maker. Most are drawn by hand as rows of letters, where a letter stands for a
 * fruit, together with the order in which the boxes come. The first gives only numbers of boxes,
 * and the last two are made of segments. Fruit names are turned into kind numbers on the way, so
 * the result holds no names. The position in the list is the stage number that the level
 * configuration refers to, so new stages must not be slipped in between without adjusting its
 * ranges.
 */
import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import type { Lay, PackingLevel } from '../../../kits/packingGrid/deal';
import { FruitType } from './FruitPackageEvent';
import { settings } from './settings';

/**
 * Taking the names from `FruitType` lets the compiler reject a misspelt fruit in any plan, and
 * leaving out `None` keeps the empty kind from being dealt. `basket` and `lay` use the same names
 * to look up the numbers: `basket({ Apple: 2, Banana: 2, Grapes: 2 }, 3)` becomes three pairs of
 * kind and box count with a `boxGroupNum` of [3], which is six boxes, the first three of them
 * loaded from the front.
 */
type Fruit = Exclude<keyof typeof FruitType, 'None'>;

/** So many boxes of each fruit; the pieces of the first `early` boxes lie in front. */
const basket = (boxes: Partial<Record<Fruit, number>>, early: number): PackingLevel => ({
  levelConfig: Object.entries(boxes).map(([fruit, count]) => [FruitType[fruit as Fruit], count]),
  boxGroupNum: [early],
});

/** The fruits for the letters from "a" on, the boxes as they come, and the tray as one sees it. */
const lay = (fruits: readonly Fruit[], boxes: string, rows: string): Lay => ({
  rows: rows.trim().split(/\s+/),
  boxes,
  kinds: fruits.map((fruit) => FruitType[fruit]),
});

/**
 * Several lays make variants of one stage. In each, letter "a" is the first fruit listed, "b" the
 * second, and so on, and the rows are split at white space, so the indentation does not count.
 * Pieces and boxes must balance, three to a box: the third stage's `abbdec` asks for two boxes of
 * "b" and one of each other letter, so its rows hold six "b" and three each of "a", "c", "d" and
 * "e", 18 in all. After editing a row, count again, or a box can never be filled.
 */
const laid = (...lays: Lay[]): PackingLevel => ({ lays });

/**
 * Each stage has a plan of its own: which column to empty, so that its neighbours come out by the side. Its boxes come in
 * an order that still asks for buried fruit when the first column is gone. Often there are several ways to it, and what
 * is dug away on one of them is what the next box takes. The stages from the eleventh to the eighteenth come again every
 * four levels, and with three lays each time in another way.
 */
export const make = () =>
  makePackingStages(settings, [
    ['three kinds, the first boxes load from the front', basket({ Apple: 2, Banana: 2, Grapes: 2 }, 3)],
    [
      'three layers, the last one first: whoever empties one column gets all others from the side',
      laid(
        lay(
          ['Tangerine', 'Pear', 'Strawberry'],
          'ccbbaa',
          `
          aaaaaa
          bbbbbb
          cccccc`,
        ),
      ),
    ],
    [
      'the first three lie side by side at the very back',
      laid(
        lay(
          ['Strawberry', 'Pear', 'Lemon', 'Grapes', 'Tangerine'],
          'abbdec',
          `
          bcedcc
          bdbbeb
          baaade`,
        ),
      ),
    ],
    [
      'a curtain of melons: who lifts one away is soon asked for it',
      laid(
        lay(
          ['Watermelon', 'Lemon', 'Blueberries', 'Peach'],
          'bacddacb',
          `
          aaaaaa
          dcbcbb
          cbcddb
          bcddcd`,
        ),
      ),
    ],
    [
      'six closets under lids, of which the first box takes three: those over what is wanted next',
      laid(
        lay(
          ['Coconut', 'Strawberry', 'Lemon', 'Kiwi', 'Grapes', 'Tangerine', 'Pear'],
          'aedcgbaf',
          `
          aaaaaa
          bcdefb
          dcdefc
          bgeggf`,
        ),
      ),
    ],
    [
      'a chessboard: every column holds the common fruit and one that hides',
      laid(
        lay(
          ['Cherries', 'Pear', 'Lemon', 'Blueberries'],
          'bcbadaaa',
          `
          abacab
          dabada
          adacac
          bababa`,
        ),
      ),
    ],
    [
      'a heap of berries in one corner: in from the side, not from above',
      laid(
        lay(
          ['Strawberry', 'Kiwi', 'Banana', 'Blueberries', 'Tangerine'],
          'aedaacbb',
          `
          bbcbbe
          cdedde
          abaaaa
          bcaaaa`,
        ),
      ),
    ],
    [
      'a heart, whose inside is wanted first',
      laid(
        lay(
          ['Strawberry', 'Lemon', 'Kiwi', 'Blueberries'],
          'badbadaacc',
          `
          cacaad
          acaada
          dbbbba
          cabbad
          ccaadd`,
        ),
      ),
    ],
    [
      'two triplets at the very back: one shaft for the first box, and the other stays for the last',
      laid(
        lay(
          ['Grapes', 'Tangerine', 'Pear', 'Lemon', 'Cherries'],
          'aeedccdb',
          `
          ddcdce
          eceeed
          ccdedc
          aaabbb`,
        ),
      ),
    ],
    [
      'a jewel in a full tray: cut in from one edge, then from the other',
      laid(
        lay(
          ['Blueberries', 'Lemon', 'Strawberry', 'Kiwi', 'Peach'],
          'baabaabccdbe',
          `
          dcaace
          dabbad
          abbbba
          abbbba
          cabbac
          ccaaee`,
        ),
      ),
    ],
    [
      'eight fruits, three of each: nearly every box has to be dug for',
      laid(
        lay(
          ['Apple', 'Pear', 'Lemon', 'Grapes', 'Tangerine', 'Coconut', 'Kiwi', 'Watermelon'],
          'heagcdbf',
          `
          fcghce
          dahfee
          gbcabh
          fbdgad`,
        ),
        lay(
          ['Watermelon', 'Banana', 'Strawberry', 'Blueberries', 'Peach', 'Kiwi', 'Pear', 'Coconut'],
          'gdfhaecb',
          `
          dahbbc
          adaece
          ffgggh
          hedfbc`,
        ),
        lay(
          ['Cherries', 'Melon', 'Grapes', 'Mango', 'Coconut', 'Strawberry', 'Pear', 'Pineapple'],
          'gbafechd',
          `
          agfbhc
          dhbggf
          cafaee
          hdecdb`,
        ),
      ),
    ],
    [
      'a picture of one fruit, to be opened from the side: a ring, an umbrella, a smile',
      laid(
        lay(
          ['Tangerine', 'Grapes', 'Pear', 'Lemon', 'Strawberry'],
          'accbaaebbd',
          `
          aaabbb
          accccb
          adeedb
          accdeb
          aaabbb`,
        ),
        lay(
          ['Watermelon', 'Lemon', 'Blueberries', 'Peach', 'Kiwi'],
          'badabacabe',
          `
          bdaabc
          eaaaab
          aaaaaa
          ebbdce
          cbdbbb`,
        ),
        lay(
          ['Lemon', 'Grapes', 'Strawberry', 'Kiwi'],
          'babbbadaca',
          `
          babcac
          dadbab
          abbbba
          adbbca
          baaaab`,
        ),
      ),
    ],
    [
      'layers that are wanted in no order: every one of them is reached by one shaft',
      laid(
        lay(
          ['Strawberry', 'Lemon', 'Kiwi', 'Blueberries'],
          'accbbdad',
          `
          aaaaaa
          bbbbbb
          cccccc
          dddddd`,
        ),
        lay(
          ['Apple', 'Pear', 'Banana', 'Grapes'],
          'bbaaddcc',
          `
          aaabbb
          cccccc
          bbbaaa
          dddddd`,
        ),
        lay(
          ['Peach', 'Grapes', 'Melon', 'Cherries'],
          'dccbbdaa',
          `
          aaaaaa
          bbbccc
          dddddd
          cccbbb`,
        ),
      ),
    ],
    [
      'a pattern that fills the tray: stripes, fields, waves',
      laid(
        lay(
          ['Strawberry', 'Tangerine', 'Lemon', 'Kiwi', 'Blueberries', 'Coconut'],
          'fedcbfbadcae',
          `
          abcdef
          bcdefa
          cdefab
          defabc
          efabcd
          fabcde`,
        ),
        lay(
          ['Apple', 'Pear', 'Banana', 'Grapes', 'Peach', 'Coconut'],
          'acadebcefdbf',
          `
          aaabbb
          aaabbb
          cccddd
          cccddd
          eeefff
          eeefff`,
        ),
        lay(
          ['Watermelon', 'Lemon', 'Grapes', 'Tangerine', 'Pear', 'Cherries'],
          'aebbadcdecff',
          `
          aabbcc
          ddeeff
          aabbcc
          ddeeff
          aabbcc
          ddeeff`,
        ),
      ),
    ],
    [
      'a curtain, and a few who wait for it: leave room',
      laid(
        lay(
          ['Grapes', 'Strawberry', 'Pear', 'Lemon', 'Tangerine'],
          'bcecadba',
          `
          aaaaaa
          bbcccd
          ecbbec
          ddecbb`,
        ),
        lay(
          ['Strawberry', 'Melon', 'Blueberries', 'Lemon', 'Peach'],
          'deabbcdc',
          `
          ddecac
          bbbbbb
          ededda
          cccacd`,
        ),
        lay(
          ['Kiwi', 'Cherries', 'Banana', 'Blueberries', 'Coconut'],
          'cbbdeaac',
          `
          aaabbb
          ebcbac
          dccebe
          caadcd`,
        ),
      ),
    ],
    [
      'a great picture that is dug from both ends: a cross, a tree, a jewel',
      laid(
        lay(
          ['Cherries', 'Kiwi', 'Lemon', 'Blueberries', 'Peach'],
          'dcaaabdeaebc',
          `
          abbbba
          cabbad
          ccaadd
          ccaadd
          caeead
          aeeeea`,
        ),
        lay(
          ['Pear', 'Coconut', 'Strawberry', 'Lemon', 'Grapes'],
          'bdbaeaacaaab',
          `
          dbaabc
          eaaaab
          bbaadc
          daaaab
          aaaaaa
          bbecbe`,
        ),
        lay(
          ['Grapes', 'Banana', 'Pear', 'Strawberry', 'Tangerine'],
          'aebceaadacdb',
          `
          bbaabc
          baddac
          adddda
          aeeeea
          caeeab
          ccaacb`,
        ),
      ),
    ],
    [
      'those who are wanted lie deep, and never together',
      laid(
        lay(
          ['Strawberry', 'Coconut', 'Lemon', 'Kiwi', 'Grapes'],
          'addbcbec',
          `
          dccbea
          bbddce
          acdcdb
          dacbbe`,
        ),
        lay(
          ['Apple', 'Banana', 'Blueberries', 'Pear', 'Tangerine'],
          'beacdcbd',
          `
          bbcddc
          debeac
          cdddea
          bbabcc`,
        ),
        lay(
          ['Peach', 'Kiwi', 'Grapes', 'Lemon', 'Cherries', 'Coconut'],
          'cecdafbb',
          `
          accabe
          bdacbb
          ecdcef
          cbffdb`,
        ),
      ),
    ],
    [
      'the whole harvest: a full tray, of which each box asks for another corner',
      laid(
        lay(
          ['Strawberry', 'Tangerine', 'Lemon', 'Kiwi', 'Blueberries', 'Coconut'],
          'edbfaebccfad',
          `
          ebaedc
          ddfcdd
          fecaaf
          bbecba
          cedabe
          faffcb`,
        ),
        lay(
          ['Apple', 'Pear', 'Banana', 'Grapes', 'Peach', 'Coconut'],
          'aedabdebfcac',
          `
          cebdaa
          eadbbb
          eaadae
          cbdecc
          fedcbf
          cdafaa`,
        ),
        lay(
          ['Watermelon', 'Lemon', 'Grapes', 'Tangerine', 'Kiwi', 'Cherries'],
          'dfebfacedcab',
          `
          aaaaaa
          ccfdde
          dfecff
          edcffe
          eedcdc
          bbbbbb`,
        ),
      ),
    ],
    ['a full tray of five fruits', segments([12, 5])],
    ['the whole market', segments([8, 4], [5, 5], [6, 4], [7, 5])],
  ]);
