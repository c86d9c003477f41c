/*
 * Plays the game on a test stage, from switchGame to swipes of a finger, and checks undo, reset,
 * tips and remarks. Tip texts and paid videos are replaced by spies that write into told, whose
 * order shows what the player read and paid for. root and told are shared with the helpers and
 * renewed before each test; stage.step and stage.run move the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { addBundle, Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { readSwipe } from '../../../kits/slideMerge/levels';
import { switchGame } from '../../../menu/lists/listedGames';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { registerShared } from '../../../start/registry';
import { startAnew } from '../../../start/startAnew';
import BlocksUpgradeRootLogic from './BlocksUpgradeRootLogic';
import bundle from './bundle';
import levels from './levels.json';

registerShared();
// One bundle under two names, the folder and the bundle that the level records give.
for (const name of ['blocks', 'bundleBlocks']) addBundle(name, bundle);

let root: BlocksUpgradeRootLogic;
/** What the player was told, and what was paid for. */
let told: (string | undefined)[];

beforeEach(() => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
  switchGame(GameTypeDef.BlocksUpgrade, 1, () => {});
  stage.run(5);
  root = LevelRoot.inst.levelNode!.get(BlocksUpgradeRootLogic)!;
  told = [];
  vi.spyOn(CommonTipSystem, 'showCommonTip').mockImplementation((text) => void told.push(text));
  // Stands for a video watched to its end: the reason is noted first, then the reward is given at
  // once.
  vi.spyOn(QuonSDKMgr, 'showVideo').mockImplementation((reward, _failure, reason) => {
    told.push(reason);
    reward();
  });
});
afterEach(() => void vi.restoreAllMocks());

const { solution } = (levels as Record<number, { solution: string[] }>)[1];
function swipe(word: string, far = 100): void {
  const [block, direction] = readSwipe(word);
  const { node } = root.levelLogic!.moveItemLogic[block];
  // The middle of the block; its node reaches downwards from its origin, hence the minus.
  const { x, y } = node.toWorld({ x: node.width / 2, y: -node.height / 2 });
  const [dx, dy] = { up: [0, 1], down: [0, -1], left: [-1, 0], right: [1, 0] }[direction];
  const finger = stage.finger().down(x, y);
  // The steps in between let the stage handle down, move and up one after the other.
  stage.step();
  finger.move(x + far * dx, y + far * dy);
  stage.step();
  finger.up();
  stage.step();
}
const board = () =>
  root.levelLogic!.moveItemLogic.map(({ node, currLevelNum, currPos, itemMatix }) => {
    const { x, y, width, height } = node;
    // A hidden block becomes false, so merged boards can be compared and their blocks counted.
    return node.active && { currLevelNum, currPos, itemMatix, x, y, width, height };
  });
const badge = (key: string) => root.btnGroup.child(key)!.children[0].active;

test.each([
  [0, '滑一滑'],
  [30, '滑一滑'],
  [100, undefined],
])('after a swipe of %i units the block says what it wants, if that helps', (far, word) => {
  swipe(solution[0], far);
  stage.run(1);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('undos lead back to the first board, merges included, and then say that there is nothing left', () => {
  const first = board();
  expect(badge('撤回')).toBe(false);
  for (const word of solution.slice(0, 3)) {
    swipe(word);
    stage.run(1);
  }
  // A swipe against the wall counts too.
  swipe('0 left');
  stage.run(1);
  swipe('0 left');
  stage.run(1);
  expect(board()).not.toEqual(first);
  // Three swipes from the solution and two against the wall make five entries to take back.
  for (let i = 0; i < 5; i++) {
    expect(badge('撤回')).toBe(true);
    root.onClickBack();
  }
  expect([board(), badge('撤回')]).toEqual([first, false]);
  root.onClickBack();
  // The sixth click is refused with a text and adds no reason, so it costs nothing.
  expect(told).toEqual([...Array(5).fill('方块升级撤回'), '无法再撤回了']);
  // What stood there before stands in the way again, and merges again.
  swipe(solution[0]);
  stage.run(1);
  // A merge hides one of its two blocks.
  expect(board().filter(Boolean)).toHaveLength(first.length - 1);
});

test('after an undo the hand shows the swipe that is next again', () => {
  const shown = () => LevelRoot.inst.root.first(GuideHand)?.way;
  const first = shown();
  swipe(solution[0]);
  stage.run(2);
  expect(shown()).not.toEqual(first);
  root.onClickBack();
  stage.run(2);
  expect(shown()).toEqual(first);
});

test('an undo during a slide waits for its end', () => {
  const first = board();
  swipe(solution[0]);
  root.onClickBack();
  // The click has been taken, but the undo waits while the block still moves.
  expect(root.levelLogic!.isMoving).toBe(true);
  stage.run(1);
  expect(board()).toEqual(first);
});

test('where the last blocks can never meet, a word advises an undo, which helps', () => {
  switchGame(GameTypeDef.BlocksUpgrade, 7, () => {});
  stage.run(5);
  // The level was switched, so the root must be fetched again.
  root = LevelRoot.inst.levelNode!.get(BlocksUpgradeRootLogic)!;
  const said = () => root.levelLogic!.node.child('remark')?.first(Label)?.text;
  const first = board();
  // The two in the middle grow between the other two.
  swipe('1 down');
  stage.run(1);
  expect(said()).toBe('再滑也没用了，撤回几步吧');
  swipe('0 right');
  stage.run(1);
  expect(said()).toBe('再滑也没用了，撤回几步吧');
  root.onClickBack();
  root.onClickBack();
  stage.run(2);
  expect([board(), said()]).toEqual([first, undefined]);
  // Without the middle blocks' move before it, the same swipe leaves the board solvable.
  swipe('0 right');
  stage.run(1);
  expect(said()).toBeUndefined();
});

test('a reset begins the stage anew, and who paid for the first tip sees the second once for nothing', () => {
  const shows = vi.spyOn(UIWind, 'show').mockImplementation(() => {});
  root.onClickTip();
  root.onClickTip();
  // Two clicks, one payment: the second shows the tip again. The reason ends with the stage's
  // number.
  expect([told, badge('答案')]).toEqual([['方块升级提示1'], false]);
  root.enterLevel(2);
  stage.run(1);
  const second = board();
  swipe('3 down');
  swipe('3 right');
  stage.run(1);
  root.onClickReset();
  stage.run(1);
  expect([root.curSubLevel, board(), badge('撤回')]).toEqual([2, second, false]);
  // Drops what the reset added.
  told = [];
  root.onClickTip();
  // This look was free. The badge is on after it, and the next click pays.
  expect([told, badge('答案')]).toEqual([[], true]);
  root.onClickTip();
  root.onClickTip();
  expect([told, badge('答案')]).toEqual([['方块升级提示2'], false]);
  // Five clicks on the tip key open the window five times, though two were paid for.
  expect(shows.mock.calls.filter(([url]) => url === UIDef.Urls.UI.GameTipUI)).toHaveLength(5);
});
