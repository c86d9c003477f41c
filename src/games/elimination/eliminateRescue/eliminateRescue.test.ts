/*
 * Plays levels through the real game loop and checks who wins, what the board holds afterwards and
 * which hints appear. Most cases build a small level with play, which starts the bundle, runs the
 * given moves for some seconds and hands back the result with the level's root. Cells are written
 * as line,column, and a swap as two cells joined by an arrow. Further tests call the rules of the
 * model directly.
 */
import { expect, test, vi } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { type Node, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelSystem } from '../../../flow/levels/LevelSystem';
import { CountDown } from '../../../flow/rules/CountDown';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { TipSteps } from '../../../kits/tips/TipSteps';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { EliminateBeadGameLogic } from './beads/EliminateBeadGameLogic';
import { ERBoard } from './boards/ERBoard';
import bundle from './bundle';
import { rescueLevel } from './level';
import { EliminateRescueGameLogic3 } from './logics/ERAddTimeLogic';
import { isWalledIn, kindsOf, runsOf } from './model';
import type { HeapLevel, RescueLevel } from './things';
import { rescueTip } from './tip';
import { rescueWords } from './words';

/**
 * Builds the level inside a callback and catches its root there. In the returned object root must
 * stand after tryLevel, which is what calls the callback.
 */
function play(data: RescueLevel, solution: Solution, seconds = 12) {
  const told = startedWith(bundle, 'eliminateRescue');
  let root!: Node;
  const level = () => {
    root = rescueLevel(data, 40001);
    return root;
  };
  const game = { kind: GameTypeDef.EliminateRescue, folder: 'eliminateRescue', words: rescueWords };
  return { ...tryLevel({ ...game, level, solution, seconds }), root, told };
}
const heap = (clears: HeapLevel['clears'], rows: string, scene: HeapLevel['scene'] = 'tower'): HeapLevel => ({
  scene,
  clears,
  rows: rows.split('/'),
  seconds: 5,
});

// In the first case the swap turns 001/110 into 000/111, and both lines go. In the slide case the
// first tap takes the three 1s, then the single 0 falls and slides over to the other two, so 1,4
// hits a group of three. The late moves begin at 4.5 of 5 seconds and finish after the clock has
// run out.
test.each<[string, RescueLevel, Solution, boolean]>([
  ['two lines go with one swap', heap('lines', '001/110'), ['0,2>1,2'], true],
  ['lines of two never go', heap('lines', '01/10'), ['0,1>1,1'], false],
  ['nor do lines where columns are asked for', heap('columns', '001/110', 'bus'), ['0,2>1,2'], false],
  ['no swap across a corner', heap('lines', '001/101'), ['0,2>1,1'], false],
  ['the slide brings a group together', heap('groups', '01100/.1...', 'balloon'), ['0,1', '1,4'], true],
  ['a pair stays', heap('groups', '00111', 'fire'), ['0,2', '0,4'], false],
  ['the clock stops at the rescue', heap('groups', '000', 'spider'), [{ wait: 3.8 }, '0,0'], true],
  ['a tap in the last moment may still clear the heap', heap('groups', '000'), [{ wait: 4.5 }, '0,0'], true],
  ['before the spider lands, too', heap('groups', '000', 'spider'), [{ wait: 4.5 }, '0,0'], true],
  ['so may a swap', heap('lines', '001/110'), [{ wait: 4.5 }, '0,2>1,2'], true],
  ['one that leaves something does not help', heap('groups', '0001'), [{ wait: 4.5 }, '0,0'], false],
  ['the wall arrives', { scene: 'press', across: 4, speed: 90, seconds: 9 }, [], false],
  ['or it comes too late', { scene: 'rise', across: 4, speed: 20, seconds: 3 }, [], true],
  ['the wolf arrives', { scene: 'quota', quotas: [3, 3, 3], columns: 5, speed: 200 }, [], false],
  ['the heap closes the plank', { scene: 'plank', columns: 6, speed: 60 }, [], false],
  ['a gate holds until the storm comes', { scene: 'beads', storeys: [[['00', '0']], [], []], speed: 90 }, [], false],
  ['a gear is deadly', { scene: 'shaft', rows: Array(6).fill('01012'), gears: [5.9] }, [], false],
])('%s', (_, data, moves, win) => expect(play(data, moves).win).toBe(win));

test("in a shaft's tip the blocks vanish and fall with each swap", () => {
  // Line 0 is the lowest.
  const shaft: RescueLevel = { scene: 'shaft', rows: ['00100', '12021', '01012'], gears: [] };
  const { root } = play(shaft, [], 0.1);
  const { gestures } = rescueTip(root, { ...shaft, solution: ['1,2>0,2', '0,0>0,1'] }).first(TipSteps)!;
  expect(gestures.map(({ moves }) => moves!.filter(({ to }) => to.opacity === 0).length)).toEqual([5, 0]);
  const { y } = root.first(ERBoard)!.gridMap[0][0].gridPos;
  expect(gestures[0].settles!.filter(({ to }) => to.y === y).map(({ piece }) => piece)).toEqual([5, 6, 2, 8, 9]);
});

// The touch comes before the tip opens and may already have changed the heap, so the tip cannot
// rely on the live board matching the level's rows.
test('the tip shows the heap as it began, however soon a finger comes', () => {
  startedWith(bundle, 'eliminateRescue');
  enter(GameTypeDef.EliminateRescue, 11);
  // Begun anew, the level lies under no covering.
  LevelSystem.gotoSameLevel();
  stage.step();
  const { gridMap, gridNode } = LevelRoot.inst.levelNode!.first(ERBoard)!;
  touch(gridNode, gridMap[1][3].gridPos);
  stage.run(0.5);
  UIWind.show(UIDef.Urls.UI.GameTipUI);
  expect(() => stage.run(8)).not.toThrow();
});

// The swipe is 10 units long, 5 on either side of the rim between cells 0,0 and 0,1. It is not the
// swap that the solution names, and the hand leaves all the same.
test('the guiding hand leaves once two cells are swapped, by however short a swipe', () => {
  const { root } = play({ ...heap('lines', '001/110'), guide: true, solution: ['0,2>1,2'] }, [], 1.5);
  const { gridMap, gridNode, blockWidth } = root.first(ERBoard)!;
  const { x, y } = gridMap[0][0].gridPos;
  const rim = x + blockWidth / 2;
  expect(root.first(GuideHand)).toBeDefined();
  touch(gridNode, { x: rim - 5, y }, { x: rim + 5, y });
  stage.run(0.1);
  expect(root.first(GuideHand)).toBeUndefined();
});

test('a swipe swaps the way it went, though the camera sinks meanwhile', () => {
  const { root } = play({ scene: 'shaft', rows: ['01201', '12012', '20120'], gears: [] }, [], 0.1);
  const board = root.first(ERBoard)!;
  const { x, y } = board.gridNode.toWorld(board.gridMap[1][2].gridPos);
  const finger = stage.finger().down(x, y);
  stage.step();
  root.child('camera')!.y -= 150;
  finger.move(x, y + board.blockWidth);
  stage.run(0.2);
  expect(board.kinds).toEqual(kindsOf(['01201', '12112', '20020']));
});

test('a line and a column go together, and the role comes down', () => {
  const { root } = play(heap('both', '0001/0120/0212/0121'), ['0,3>1,3'], 0.1);
  const board = root.first(ERBoard)!;
  expect(board.kinds).toEqual(kindsOf(['121', '212', '121']));
  expect(root.child('role')!.y).toBe(board.node.y + 3 * board.blockWidth);
});

// With the line on top its three cells and the column's three share one, which gives 5. In the
// other two crossings the line is taken and the rest of the column stays.
test.each([
  ['000/.0./.0.', 5],
  ['.0./000/.0.', 3],
  ['.0./.0./000', 3],
])('of the crossing %s, %i cells clear where lines come first', (rows, count) => {
  const kinds = kindsOf(rows.split('/'));
  expect(runsOf(kinds, true).filter(([l, c]) => kinds[l][c] === 0)).toHaveLength(count);
});

test.each([
  ['a wall without three alike is told of, once', '001122', 1],
  ['one that can be dug is not', '001120', 0],
])('in the pit of a shaft, %s', (_, wall, toasts) => {
  // Each character of the wall becomes a row with one block in column 3. 001122 has just pairs,
  // while 001120 has three 0s.
  const { told } = play({ scene: 'shaft', rows: [...wall].map((kind) => `...${kind}.`), gears: [] }, [], 3);
  expect(told).toHaveLength(toasts);
});

// 10010/.0022 holds five 0s but only two 1s and two 2s, enough for one three and no second.
// 10011/20022 has four 0s and three each of the others.
test.each([
  ['a heap without three alike', '00112', 1],
  ['a narrow rest under the role', '.00..', 1],
  ['a heap that can still be dug through', '00102', 0],
  ['one that needs a second three alike', '10010/.0022', 1],
  ['one that has it', '10011/20022', 0],
])('over a cave, %s: %i toasts', (_, rows, toasts) => {
  const { told } = play({ scene: 'burrow', rows: rows.split('/'), gears: [] }, [], 3);
  expect(told).toHaveLength(toasts);
});

// A block in the last column leaves the level undecided after 6 seconds, which shows as undefined
// and not as a loss.
test.each([
  ['a block', '....0', undefined],
  ['nothing', '.....', true],
])('who has %s between himself and the door of a shaft', (_, row, win) => {
  expect(play({ scene: 'shaft', rows: [row, row], gears: [] }, [], 6).win).toBe(win);
});

// Column -1 is outside the grid, and column 0 has no column behind it; neither may count as walled
// in.
test('a walker who is still outside has no wall behind him', () => {
  expect([-1, 0].map((column) => isWalledIn(kindsOf(['0..', '1..']), column, 0))).toEqual([false, false]);
});

test('three beads of two colours are let go', () => {
  const { root } = play({ scene: 'beads', storeys: [[['0', '0', '1']], [], []], speed: 1 }, [], 0.5);
  const logic = root.get(EliminateBeadGameLogic)!;
  // Bead 0 is touched twice on purpose. Afterwards all three beads are still there and none is
  // selected.
  for (const i of [0, 0, 1, 2]) touch(logic.beads[i].node);
  expect([logic.beads.length, logic.selectedBeads.length]).toEqual([3, 0]);
});

test('a video adds time, and one that never pays holds the clock only until it is gone', () => {
  const { root } = play(heap('groups', '012', 'bus'), [], 1);
  const [logic, clock] = [root.get(EliminateRescueGameLogic3)!, root.first(CountDown)!];
  logic.addTime();
  // One of the 5 seconds has passed, and the video adds 20 to the 4 that are left.
  expect(clock.timeCount).toBeCloseTo(24, 1);
  // This video never calls back. The clock has to stand at 24 until ocVideoGone, and then run on
  // without a second bonus.
  vi.mocked(QuonSDKMgr.showVideo).mockImplementation(() => {});
  logic.addTime();
  stage.run(1);
  expect(clock.timeCount).toBeCloseTo(24, 1);
  QuonSDKMgr.ocVideoGone();
  stage.run(1);
  expect(clock.timeCount).toBeLessThan(23.1);
});
