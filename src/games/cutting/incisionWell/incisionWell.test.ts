/*
 * Plays boards of the weighing game from the first touch to the verdict, with strokes in level
 * coordinates. `weigh` starts a bundle with one board, enters it and plays a solution out; the
 * tests then look at the level and the rules it leaves behind, so it has to run before they do.
 * Most use one square of chocolate whose pieces have easily known prices, while the lesson tests
 * bring a round pizza or the first melon and copy what the guiding hand shows.
 */
import { expect, test } from 'vitest';
import { enter, startedWith } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { TexturePlusOld } from '../../../kits/cutting/TexturePlusOld';
import { gameBundle } from '../../../kits/gameBundle';
import { playOut } from '../../../kits/replay/playOut';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { IncisionWellGameLogic } from './IncisionWellGameLogic';
import { IWDrawLogicOld } from './IWDrawLogicOld';
import { type WeighingLevel, weighingLevel } from './level';
import levels from './levels.json';
import { places } from './things';

// A square from −176 to 176, worth 16: the cut takes a quarter off its left.
const goods = [{ food: 'chocolate', radius: 200, at: [0, -236], price: 16 }] as const;
/**
 * At x = −88 the left part is 88 of 352 wide, a quarter, hence worth 4 of 16. Both ends lie
 * outside the food, which reaches from −60 down to −412.
 */
const cut: Spot[] = [
  [-88, 0],
  [-88, -472],
];
/**
 * Takes hold between −176 and −88, inside the quarter once it is cut off.
 */
const quarter: Spot[] = [[-140, -236], places[0]];
/**
 * Starts right of the cut, so it carries the remaining 12, or the whole 16 where nothing has been
 * cut.
 */
const rest: Spot[] = [[54, -236], places[1]];

/**
 * Gives true for a win and undefined while the board is undecided. `more` is spread last and may
 * replace the goods, the tolerance or the unit.
 */
function weigh(need: number, solution: Solution, more?: Partial<WeighingLevel>) {
  const board = { 42001: { goods, need, offset: 0.5, unit: '元', ...more } };
  startedWith(gameBundle({ folder: 'incisionWell', levels: board, level: weighingLevel }), 'incisionWell');
  enter(GameTypeDef.IncisionWell);
  return playOut({ root: LevelRoot.inst.levelNode!, solution, seconds: 0.5 }).win;
}

// Each row holds the price asked for, the drags in order, the verdict and the total shown. With
// the tolerance of 0.5, a weight of 4 meets 4.4 and the label jumps to 4.4; against 5 it misses by
// 1 and stays 4. In the row that stops at the scales no cut is made, so the second drag brings the
// whole 16.
test.each<[string, number, Spot[][], boolean | undefined, number]>([
  ['within the tolerance the target is shown', 4.4, [cut, quarter], true, 4.4],
  ['beyond it the weight is shown', 5, [cut, quarter], undefined, 4],
  ['pieces add up', 16, [cut, quarter, rest], true, 16],
  ['a piece moved to the other place counts once', 8, [cut, quarter, [...places]], undefined, 4],
  ['taking a piece off can win', 12, [cut, quarter, rest, [places[0], [0, -200]]], true, 12],
  ['a finger may run on beyond the board', 4, [[cut[0], [-88, -640]], quarter], true, 4],
  ['but not to the scales', 4, [[cut[1], [-88, 150]], rest], undefined, 16],
  [
    'a piece let go anywhere comes back to the board',
    4,
    [cut, [quarter[0], [-300, 400]], [[-302, 20], places[0]]],
    true,
    4,
  ],
])('%s', (_, need, ways, win, shown) => {
  const solution = ways.map((drag) => ({ drag }));
  expect(weigh(need, solution)).toBe(win);
  expect(IncisionWellGameLogic._inst.curTotalPrice).toBeCloseTo(shown);
});

// The first stroke ends in the middle of the food: it parts nothing, so the remark appears and the
// hand that waits for a cut does not.
test.each([
  ['stops in the food says why it cuts nothing', [cut[0], goods[0].at], '从外面下刀，切穿才算', 0],
  ['cuts it brings the second hand', cut, undefined, 1],
] as const)('a stroke that %s', (_, drag, word, hands) => {
  weigh(4, [{ drag }], { guide: quarter });
  const level = LevelRoot.inst.levelNode!;
  expect(level.first(IWDrawLogicOld)!.node.child('remark')?.first(Label)?.text).toBe(word);
  expect(level.all(GuideHand)).toHaveLength(hands);
});

// The board spans −351 to 351 and −501 to 29, so the last two places are opposite corners of it.
test.each<Spot>([
  [0, -250],
  [0, -285],
  [0, 20],
  [351, 29],
  [-351, -501],
])('who copies the hand cuts the food also where it has been dragged to %i, %i', (...to) => {
  const pizza = [{ food: 'pizza', radius: 215, at: [0, -250], price: 40 }] as const;
  weigh(10, [{ drag: [[0, -250], to] }, { wait: 1 }], { goods: pizza, teaches: true });
  const root = LevelRoot.inst.levelNode!;
  // The way is read only now, after the drag, since the hand's stroke moves with the food. Two
  // pieces and no hand left show that the copied stroke really cut.
  playOut({ root, solution: [{ drag: root.first(GuideHand)!.way }], seconds: 0.5 });
  expect([root.all(TexturePlusOld).length, root.all(GuideHand).length]).toEqual([2, 0]);
});

test.each<Spot>([
  [35, -250],
  [-70, -290],
])('who has nudged the first melon to %i, %i and copies both hands wins', (...to) => {
  // `need` is taken out because `weigh` has its own parameter for it; the rest of the board, with
  // its lesson and its guide, replaces the defaults.
  const { need, ...melon } = (levels as Record<number, WeighingLevel>)[42001];
  weigh(need, [{ drag: [[0, -250], to] }, { wait: 1 }], melon);
  const root = LevelRoot.inst.levelNode!;
  const copy = () => playOut({ root, solution: [{ drag: root.first(GuideHand)!.way }], seconds: 0.5 }).win;
  // The first copy only cuts, which decides nothing; the second follows the hand that then appears
  // and carries the piece to the scales.
  expect([copy(), copy()]).toEqual([undefined, true]);
});

// Only a cut piece still on the board answers a tap with the hint to drag it. The price of 12
// keeps the quarter's 4 from winning in the third row and lets the rest win alone in the last.
test.each<[string, Spot[][], Spot, string?]>([
  ['a whole food', [], rest[0]],
  ['a piece on the board', [cut], rest[0], '拖一拖'],
  ['a piece on the scales', [cut, quarter], quarter[1]],
  ['what is left once the scales are right', [cut, rest], quarter[0]],
])('who taps %s', (_, ways, tap, word) => {
  weigh(
    12,
    ways.map((drag) => ({ drag })),
  );
  const level = LevelRoot.inst.levelNode!;
  playOut({ root: level, solution: [{ tap }], seconds: 0.1 });
  expect(level.first(IWDrawLogicOld)!.node.child('remark')?.first(Label)?.text).toBe(word);
});

test('on the scales nothing is cut, so a stroke that stops there hears no word on cutting through', () => {
  // Asking for 9 keeps the board undecided with 4 on the scales, so the last stroke is judged in a
  // running game.
  weigh(9, [{ drag: cut }, { drag: quarter }, { drag: [cut[0], places[0]] }]);
  expect(LevelRoot.inst.levelNode!.first(IWDrawLogicOld)!.node.child('remark')).toBeUndefined();
});

test('what a second finger still lays on the scales changes nothing any more', () => {
  expect(weigh(4, [{ drag: cut }, { drag: quarter, with: rest }])).toBe(true);
  // Had the second finger's piece been weighed as well, the total would be 16.
  expect(IncisionWellGameLogic._inst.curTotalPrice).toBe(4);
});
