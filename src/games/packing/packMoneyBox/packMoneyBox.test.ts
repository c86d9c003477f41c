/*
 * Plays the real bundle by touching coins and calling the tool handlers, then checks the logic's
 * counts and the outcome. begin starts the game and enters a level; stage.run lets time pass
 * between touches. Where a test leaves it out between two touches, both fall into the same moment,
 * which is how coins in flight and double taps are produced.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import bundle from './bundle';
import PackMoneyBoxRootLogic from './PackMoneyBoxRootLogic';

function begin(level: number) {
  const told = startedWith(bundle, 'packMoneyBox', 'bundlePackMoneyBox');
  enter(GameTypeDef.PackMoneyBox, level);
  const root = LevelRoot.inst.levelNode!.get(PackMoneyBoxRootLogic)!;
  return { root, logic: root.levelLogic!, told };
}

test('packing at any moment, with coins in flight, loses and doubles none', () => {
  const { root, logic } = begin(1);
  // Runs for at most 300 turns of 0.2 seconds and stops once the level logic is gone. Holding
  // fewer than three coins before a tap keeps the five open boxes from filling up, so the test
  // cannot end in a loss.
  for (let turn = 0; root.levelLogic && turn < 300; turn++) {
    const coin = logic.nextCoin;
    if (coin && logic.held.length < 3) touch(coin);
    if (turn % 3 === 1) root.onClickPack();
    stage.run(0.2);
    // A coin is on the grid, in a box or still waiting to enter, and the three counts must add up
    // to what remains. A coin lost or counted twice during a pack breaks the sum at once.
    expect(logic.getMapItemCount() + logic.held.length + logic.itemTypeArr.length).toBe(logic.remainItemCount);
  }
  expect([logic.remainItemCount, root.levelLogic]).toEqual([0, undefined]);
});

test('the last open box loses; a pack paid by then waits for the revive, which opens the locked box', () => {
  const { root, logic, told } = begin(3);
  while (!logic.isBoxesFull()) {
    expect(LevelOutcome.isDecided).toBe(false);
    // Picks a coin that has a way out but does not suit the front pig, so that each touch fills a
    // box.
    touch(logic.placed.find(({ item }) => item.path && item.type !== logic.containers[0].type)!.item.node);
    stage.run(0.3);
  }
  expect(LevelOutcome.isDecided).toBe(true);
  const left = logic.remainItemCount;
  // The pack is accepted but its isReady stays false while the game is over, so the count must not
  // move yet.
  root.onClickPack();
  stage.run(0.5);
  expect(logic.remainItemCount).toBe(left);
  // As the revive window does.
  LevelOutcome.open();
  logic.onGameRevive();
  stage.run(0.1);
  // The pack that was waiting goes through as soon as the revive has ended the loss.
  expect(logic.remainItemCount).toBeLessThan(left);
  root.onClickUnlockBox();
  expect([logic.isBoxesFull(), logic.isGameOver, told]).toEqual([false, false, [undefined, '没有格子可以解锁']]);
});

test.each([4, 5])(
  'level %i: the last box, taken while a coin flies into the pig, loses too; taps are too early until then',
  (level) => {
    const { logic } = begin(level);
    stage.run(1.5);
    // Finds a coin with a way out that the front pig wants, or one that it does not want.
    const free = (isWanted: boolean) =>
      logic.placed.find(({ item }) => item.path && (item.type === logic.containers[0].type) === isWanted);
    // Stops with exactly one open box left, which the next unwanted coin will take.
    while (logic.held.length < logic.openBoxCount - 1) {
      touch(free(false)!.item.node);
      stage.run(0.3);
    }
    // No time passes between these touches, so the last box is taken while the wanted coin is
    // still on its way. The third touch then comes before the outcome is decided and must bring up
    // the notice.
    touch(free(true)!.item.node);
    touch(free(false)!.item.node);
    const tooEarly = () => LevelRoot.inst.root.child('notYet');
    expect(tooEarly()).toBeUndefined();
    touch(free(false)!.item.node);
    expect(tooEarly()).toBeDefined();
    stage.run(4);
    expect([logic.isBoxesFull(), LevelOutcome.isDecided]).toEqual([true, true]);
  },
);

test('a swap needs no way out, and the same coin twice changes nothing', () => {
  const { root, logic } = begin(1);
  // The first coin can leave and the second is walled in. After the swap the way out belongs to
  // the coin now in front, which shows that it depends on the place.
  const [a, b] = [logic.items[0][0]!, logic.items[3][2]!];
  for (const pair of [
    [a, a],
    [a, b],
  ]) {
    root.onClickChangePos();
    for (const { node } of pair) {
      touch(node);
      stage.run(0.4);
    }
    // Choosing the same coin twice also ends the swap mode, though nothing has moved.
    expect(logic.isChangePos).toBe(false);
  }
  expect(logic.items[0][0]).toBe(b);
  expect([Boolean(b.path), a.path, logic.held]).toEqual([true, undefined, []]);
});

test('a double tap chooses a coin once, and a coin that is dragged onto another one is swapped with it', () => {
  const { root, logic } = begin(1);
  const [a, b, c] = [logic.items[0][0]!, logic.items[3][2]!, logic.items[2][1]!];
  root.onClickChangePos();
  // The repeated touches must neither cancel the choice nor send the swapped coin off to a box:
  // all 16 coins of the 4 by 4 grid stay on it.
  for (const { node } of [a, a, b, b]) touch(node);
  expect([logic.items[0][0], logic.items[3][2], logic.held, logic.getMapItemCount()]).toEqual([b, a, [], 16]);
  stage.run(1);
  root.onClickChangePos();
  // The drag ends at b's position, expressed in c's own coordinates; b stands in the front row
  // since the first swap.
  touch(c.node, { x: 0, y: 0 }, c.node.toLocal(b.node.worldPlace));
  expect([logic.items[0][0], logic.items[2][1], logic.isChangePos]).toEqual([c, b, false]);
  // A finger that slides over the rim only taps, and one that comes from elsewhere drags nothing.
  stage.run(1);
  root.onClickChangePos();
  const next = c.node.toLocal(logic.items[0][1]!.node.worldPlace);
  // The neighbour's middle is at next, so the rim between the two cells lies at half of it, and
  // 0.47 to 0.53 just crosses over. The second touch starts at -0.8, outside the coin. The swap
  // therefore still waits for a partner.
  touch(c.node, { x: 0.47 * next.x, y: 0 }, { x: 0.53 * next.x, y: 0 });
  touch(c.node, { x: -0.8 * next.x, y: 0 }, next);
  expect([logic.items[0][0], logic.isChangePos]).toEqual([c, true]);
});
