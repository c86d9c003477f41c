import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import type { Lay, PackingLevel } from '../../../kits/packingGrid/deal';
import { FruitType } from './FruitPackageEvent';
import { settings } from './settings';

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

const laid = (...lays: Lay[]): PackingLevel => ({ lays });

/**
 * Each stage has a plan of its own: which column to empty, so that its neighbours come out by the side. Its boxes come in
 * an order that still asks for buried fruit when the first column is gone. The stages from the eleventh to the eighteenth
 * come again every four levels, and with three lays each time in another way.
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
          'abbeaacd',
          `
          bdebcc
          debbbe
          abaaaa
          dcaaaa`,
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
          'accddeeb',
          `
          decdde
          edcecd
          deccec
          aaabbb`,
        ),
      ),
    ],
    [
      'a jewel in a full tray: cut in from one edge, then from the other',
      laid(
        lay(
          ['Blueberries', 'Lemon', 'Strawberry', 'Kiwi', 'Peach'],
          'bacaabdaecbb',
          `
          cdaacc
          cabbac
          abbbba
          abbbba
          dabbae
          cdaaee`,
        ),
      ),
    ],
    [
      'eight fruits, three of each: nearly every box has to be dug for',
      laid(
        lay(
          ['Apple', 'Pear', 'Lemon', 'Grapes', 'Tangerine', 'Coconut', 'Kiwi', 'Watermelon'],
          'heacgbfd',
          `
          fdgbff
          bcbche
          deehhg
          adagca`,
        ),
        lay(
          ['Watermelon', 'Banana', 'Strawberry', 'Blueberries', 'Peach', 'Kiwi', 'Pear', 'Coconut'],
          'gacbedhf',
          `
          hbaeeg
          efbaca
          bcfhgd
          dfdhcg`,
        ),
        lay(
          ['Cherries', 'Melon', 'Grapes', 'Mango', 'Coconut', 'Strawberry', 'Pear', 'Pineapple'],
          'gfaebcdh',
          `
          gafghe
          dhbfbc
          cafgae
          hdebdc`,
        ),
      ),
    ],
    [
      'a picture of one fruit, to be opened from the side: a ring, an umbrella, a smile',
      laid(
        lay(
          ['Tangerine', 'Grapes', 'Pear', 'Lemon', 'Strawberry'],
          'aebccdaabb',
          `
          aaabbb
          aeedeb
          adccdb
          accccb
          aaabbb`,
        ),
        lay(
          ['Watermelon', 'Lemon', 'Blueberries', 'Peach'],
          'bacadaabbb',
          `
          ccaadb
          baaaab
          aaaaaa
          bbcbdb
          dbbbbb`,
        ),
        lay(
          ['Lemon', 'Grapes', 'Strawberry', 'Kiwi'],
          'bacbbdbaaa',
          `
          babcad
          dadbab
          abbbba
          acbbca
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
          'feadfadccebb',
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
          'acceedbadfbf',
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
          'adbacdbcffee',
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
          'bbeccada',
          `
          aaaaaa
          cccbcc
          bedbbe
          cebbdd`,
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
          'cdeaabcb',
          `
          aaabbb
          decead
          cdebcc
          caacbb`,
        ),
      ),
    ],
    [
      'a great picture that is dug from both ends: a cross, a tree, a jewel',
      laid(
        lay(
          ['Cherries', 'Kiwi', 'Lemon', 'Blueberries', 'Peach'],
          'dcaacaaedbeb',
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
          'bbadeacaabaa',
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
          'abcaeaaebcdd',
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
          'aebbccdd',
          `
          ddccdd
          ebbbdc
          cbbeed
          aaccba`,
        ),
        lay(
          ['Apple', 'Banana', 'Blueberries', 'Pear', 'Tangerine'],
          'bccabdde',
          `
          cebbdd
          decdbb
          cabaed
          dbaccc`,
        ),
        lay(
          ['Peach', 'Kiwi', 'Grapes', 'Lemon', 'Cherries', 'Coconut'],
          'cbbdacfe',
          `
          fddfce
          abbcbc
          cabcfb
          badcee`,
        ),
      ),
    ],
    [
      'the whole harvest: a full tray, of which each box asks for another corner',
      laid(
        lay(
          ['Strawberry', 'Tangerine', 'Lemon', 'Kiwi', 'Blueberries', 'Coconut'],
          'edbfaebdafcc',
          `
          ebddcc
          edccad
          bfadfb
          eafcba
          efefeb
          bfacda`,
        ),
        lay(
          ['Apple', 'Pear', 'Banana', 'Grapes', 'Peach', 'Coconut'],
          'abcbcdedefaa',
          `
          dabcad
          edebcd
          ccaaba
          afafed
          ecbbce
          aaefbd`,
        ),
        lay(
          ['Watermelon', 'Lemon', 'Grapes', 'Tangerine', 'Kiwi', 'Cherries'],
          'dbfaeadfbecc',
          `
          aaaaaa
          dfedfc
          dcedef
          feffcc
          dccdee
          bbbbbb`,
        ),
      ),
    ],
    ['a full tray of five fruits', segments([12, 5])],
    ['the whole market', segments([8, 4], [5, 5], [6, 4], [7, 5])],
  ]);
