/*
 * Plays the game through its scripted moves and checks the verdict, the words shown after a touch,
 * the scanner's rest, the layout of notes and the hints. The play helper builds a small level from
 * goods and a number of notes, runs the moves and returns the verdict. The level stays open
 * afterwards, so several tests ignore that result and look into LevelRoot or
 * GiveChangeGameLogic.inst. Two tests use the recorded levels instead.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import bundle from './bundle';
import { GiveChangeGameLogic } from './GiveChangeGameLogic';
import { giveChangeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { type ChangeLevel, notePlace } from './things';
import { changeWords } from './words';

/**
 * Gives true or false once the change has been judged, and undefined if no verdict was reached.
 * The moves must include 'sure' if a verdict is wanted.
 */
function play(goods: number[], payMoneyNum: number, moves: Solution) {
  startedWith(bundle, 'giveChange');
  return tryLevel({
    kind: GameTypeDef.GiveChange,
    folder: 'giveChange',
    // No drawer is named, so the full one is used, and the guide is on because a later test looks
    // for payGuide. Unlike in the bundle, scannerTime is left out.
    level: () => giveChangeLevel({ goods, payMoneyNum, customer: 0, guide: true }),
    words: changeWords,
    solution: [{ wait: 0.5 }, ...moves],
    seconds: 0.5,
  }).win;
}
const give = (...fen: number[]) => fen.map((value) => `give ${value}`);
const take = (count: number) => Array<string>(count).fill('take');
/**
 * The wait after the last scan gives the payment time to appear before the next move.
 */
const scan = (count: number): Solution => [...Array<string>(count).fill('scan'), { wait: 0.6 }];
/**
 * Goods 1, 3 and 12 cost 236 + 27 + 57.4 = 320.4 yuan. From four notes that leaves 79.6, and these
 * pieces add up to 7960 fen.
 */
const exact = give(5000, 2000, 500, 100, 100, 100, 100, 50, 10);

// What lies on the desk is what counts: in the fourth case two notes stay and 73 yuan are added,
// which makes 273 = 300 - 27. Good 31 is beyond the table of 30, so it costs nothing and two scans
// are enough.
test.each<[string, number[], number, Solution, boolean | undefined]>([
  ['exact to the mao', [1, 3, 12], 4, [...scan(3), ...take(4), ...exact], true],
  ['a mao too much', [1, 3, 12], 4, [...scan(3), ...take(4), ...exact, 'give 10'], false],
  ['a mao too little', [1, 3, 12], 4, [...scan(3), ...take(4), ...exact.slice(0, -1)], false],
  ['notes left on the desk count', [3], 3, [...scan(1), 'take', ...give(5000, 2000, 100, 100, 100)], true],
  ['so does money laid out before', [16], 1, [...give(5000, 1000), ...scan(1), 'take'], true],
  ['88.8 and 0.1 add up', [10, 27, 31], 1, [...scan(2), 'take', ...give(1000, 100, 10)], true],
  ['two rows of notes', [14, 9], 12, [...scan(2), ...take(12), ...give(2000, 2000, 100, 100, 100, 100, 10, 10)], true],
  ['nothing taken', [3], 1, scan(1), false],
  ['no judging before all is scanned', [3, 4], 1, scan(1), undefined],
])('%s', (_, goods, notes, moves, win) => expect(play(goods, notes, [...moves, 'sure'])).toBe(win));

/**
 * Moving the scanner from 292 to 112 brings its head, 84 further left, to 28, close to the good at
 * x = 2. The other good, at -158, stays unscanned.
 */
const toAndFro: Solution = [
  {
    drag: [
      [292, 72],
      [112, 72],
      [292, 72],
    ],
  },
];
// The money is touched at slot 2 of the drawer: x = (2 - 1.5) * 170 = 85 and y = -405 + 52 = -353.
// An undefined word means that no hint may be showing.
test.each<[string, Solution, string | undefined]>([
  ['the scanner', [{ tap: [292, 72] }], '拖一拖'],
  ['the scanner, which only came back from a scan', toAndFro, undefined],
  ['what waits for the scanner', [{ tap: [2, 92] }], '商品不动，拖扫码枪来扫'],
  ['what was scanned', [...toAndFro, { tap: [2, 92] }], '这件扫过了，去扫别的'],
  ['what was scanned, once the money is due', [...scan(2), { tap: [2, 92] }], undefined],
  ['money that is not due yet', [{ tap: [85, -353] }], '先扫完商品，再找零'],
  ['money that is due', [...scan(2), { tap: [85, -353] }], '把钱拖到桌上'],
])('after a touch on %s', (_, moves, word) => {
  play([3, 4], 1, moves);
  expect(LevelRoot.inst.root.all(Label).find(({ node }) => node.parent?.name === 'words')?.text).toBe(word);
});

test('the scanner rests after a scan, however far the finger goes', () => {
  // With three goods the places are -238, -78 and 82. The sweep goes left, so it meets the last
  // one listed first, good 7, and only that one may reach the receipt.
  const sweep = [292, 200, 100, 0, -100, -250].map((x) => [x, 72] as const);
  play([27, 3, 7], 2, [{ drag: sweep, for: 0.3 }]);
  const lines = GiveChangeGameLogic.inst.node.child('labelBox')!.all(Label);
  expect(lines.map(({ text }) => text)).toEqual(['洗面奶:88.5元']);
});

test('in the levels one calm stroke over all goods scans them all', () => {
  startedWith(bundle, 'giveChange');
  enter(GameTypeDef.GiveChange, 9);
  const { node, scannerNode, goodsNode } = GiveChangeGameLogic.inst;
  // The points are worked out before the touch begins, so they all count from the scanner's
  // starting place. 130 points 5 apart carry it 645 to the left, beyond the leftmost good.
  touch(node, ...Array.from({ length: 130 }, (_, i) => ({ x: scannerNode.x - 5 * i, y: scannerNode.y })));
  expect(GiveChangeGameLogic.inst.scannerNum).toBe(goodsNode.children.length);
});

test('money dropped beside the desk is gone', () => {
  play([3], 1, [
    {
      drag: [
        [85, -353],
        [85, 200],
      ],
    },
  ]);
  // tempNode is checked too, since a piece left hanging in the drag layer would not show up among
  // the desk's children.
  const { node, settlementDesk } = GiveChangeGameLogic.inst;
  expect([...settlementDesk.children, ...node.child('tempNode')!.children]).toEqual([]);
});

test('the eleventh note begins a second row', () => {
  const rows = (count: number) => new Set(Array.from({ length: count }, (_, n) => notePlace(n, count, 136, 72).y)).size;
  expect([9, 10, 11].map(rows)).toEqual([1, 1, 2]);
});

test('the second guide waits for the payment', () => {
  play([3, 4], 1, scan(2));
  const { node } = GiveChangeGameLogic.inst;
  expect([node.child('hand'), node.child('payGuide')?.active]).toEqual([undefined, true]);
});

test.each(Object.entries(levels as Record<string, ChangeLevel>))(
  'level %s: the tip counts all that may lie on the desk',
  (id, board) => {
    const { gameTip, gameAnswer } = texts(1, Number(id), board);
    // Cutting at these characters leaves out the notes taken away. An answer with no change to
    // give lacks them, and the empty text then adds up to 0.
    const desk = gameAnswer!.split('桌上')[1] ?? '';
    // Counts in mao, to stay with whole numbers: 1张10元, 1张1元 and 1个1毛 make 100 + 10 + 1 = 111,
    // which matches a tip of 11.1元.
    const worth = [...desk.matchAll(/(\d+)[张个](\d+)(元|毛)/g)].map(([, count, value, unit]) => {
      return +count * +value * (unit === '元' ? 10 : 1);
    });
    expect(worth.reduce((sum, one) => sum + one, 0)).toBe(10 * Number(/正好留下([\d.]+)元/.exec(gameTip!)![1]));
  },
);
