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
 * Each stage has a plan of its own: which column to empty, so that its neighbours come out by the side. Those from the
 * eleventh to the eighteenth come again every four levels, and with three lays each time in another way.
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
      'a curtain of melons, which nobody wants until the end',
      laid(
        lay(
          ['Watermelon', 'Lemon', 'Blueberries', 'Peach'],
          'bcddcbaa',
          `
          aaaaaa
          dcbccd
          cbbbdb
          bcddcd`,
        ),
      ),
    ],
    [
      'six closets under lids, and in the last drawer of each what belongs into the one opposite',
      laid(
        lay(
          ['Coconut', 'Strawberry', 'Lemon', 'Kiwi', 'Grapes', 'Tangerine', 'Pear'],
          'caedgbfa',
          `
          aaaaaa
          bcdefg
          bcdefg
          gfedcb`,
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
          'abeaacdb',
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
          'bccadbdaaa',
          `
          cacdad
          acaada
          abbbba
          cabbad
          ccaadd`,
        ),
      ),
    ],
    [
      'one shaft between two triplets at the very back',
      laid(
        lay(
          ['Grapes', 'Tangerine', 'Pear', 'Lemon', 'Cherries'],
          'abddeecc',
          `
          ccedce
          edcded
          cceded
          aaabbb`,
        ),
      ),
    ],
    [
      'a jewel in a full tray: cut in from one edge, then from the other',
      laid(
        lay(
          ['Blueberries', 'Lemon', 'Strawberry', 'Kiwi', 'Peach'],
          'bcebbadcbaaa',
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
      'hardly a fruit twice: two shafts look alike, and one is right',
      laid(
        lay(
          ['Apple', 'Pear', 'Lemon', 'Grapes', 'Tangerine', 'Coconut'],
          'cdfbea',
          `
          ecaaef
          fabdbc
          bedcfd`,
        ),
        lay(
          ['Watermelon', 'Banana', 'Strawberry', 'Blueberries', 'Peach', 'Kiwi'],
          'cfbade',
          `
          ebdfee
          bacfac
          ddbcfa`,
        ),
        lay(
          ['Cherries', 'Melon', 'Grapes', 'Mango', 'Coconut'],
          'bedaac',
          `
          accaad
          daebba
          aebced`,
        ),
      ),
    ],
    [
      'a picture of one fruit, to be opened from the side: a ring, an umbrella, a smile',
      laid(
        lay(
          ['Tangerine', 'Grapes', 'Pear', 'Lemon', 'Strawberry'],
          'cacbaedbba',
          `
          aaabbb
          adedeb
          adcceb
          accccb
          aaabbb`,
        ),
        lay(
          ['Watermelon', 'Lemon', 'Blueberries', 'Peach'],
          'badabbabac',
          `
          cbaadb
          baaaac
          aaaaaa
          bdbbdb
          bbcbbb`,
        ),
        lay(
          ['Lemon', 'Grapes', 'Strawberry', 'Kiwi'],
          'bdbbabaaac',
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
          'cbdbcdaa',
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
          'dabbdcca',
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
          'cefaddcfbeba',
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
          'dedaebbaccff',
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
          'bbedccaa',
          `
          aaaaaa
          ccdcdd
          beccbb
          cebbbe`,
        ),
        lay(
          ['Strawberry', 'Melon', 'Blueberries', 'Lemon', 'Peach'],
          'abcceddb',
          `
          dddcec
          bbbbbb
          cdeccc
          deaaad`,
        ),
        lay(
          ['Kiwi', 'Cherries', 'Banana', 'Blueberries', 'Coconut'],
          'cbedcaba',
          `
          aaabbb
          dccbad
          cdebec
          caaceb`,
        ),
      ),
    ],
    [
      'a great picture that is dug from both ends: a cross, a tree, a jewel',
      laid(
        lay(
          ['Cherries', 'Kiwi', 'Lemon', 'Blueberries', 'Peach'],
          'daeadaeaccbb',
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
          'badababacaae',
          `
          bdaabe
          eaaaab
          bbaadc
          baaaab
          aaaaaa
          beccbd`,
        ),
        lay(
          ['Grapes', 'Banana', 'Pear', 'Strawberry', 'Tangerine'],
          'aeaaceabbcdd',
          `
          bbaacc
          baddac
          adddda
          aeeeea
          caeeab
          ccaabb`,
        ),
      ),
    ],
    [
      'those who are wanted first lie deepest, and not together',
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
          'accbbedd',
          `
          cedbdd
          decdcb
          bcbced
          ababac`,
        ),
        lay(
          ['Peach', 'Kiwi', 'Grapes', 'Lemon', 'Cherries', 'Coconut'],
          'baccedfb',
          `
          efdfcf
          bbbcbc
          bdcbde
          caaaec`,
        ),
      ),
    ],
    [
      'the whole harvest: a full tray, of which each box asks for another corner',
      laid(
        lay(
          ['Strawberry', 'Tangerine', 'Lemon', 'Kiwi', 'Blueberries', 'Coconut'],
          'bcfdaeefadcb',
          `
          ebddcc
          edccaf
          afaafb
          efdabc
          feebeb
          bfacdd`,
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
          'ecdabaffbecd',
          `
          aaaaaa
          cfcddd
          feeecc
          fcecef
          dfddfe
          bbbbbb`,
        ),
      ),
    ],
    ['a full tray of five fruits', segments([12, 5])],
    ['the whole market', segments([8, 4], [5, 5], [6, 4], [7, 5])],
  ]);
