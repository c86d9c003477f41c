/*
 * Plays the game through its real root and stage, moving time on by stage.run and using touches or
 * the tool handlers as a player would. The first three tests share a tiny stage from begin() and
 * check exact counts and messages. The last one plays each level of the bundle with a slowed bot
 * over several deals.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { cartBot } from './bot';
import bundle from './bundle';
import { cartRoot, cartStage } from './level';
import levels from './levels.json';
import type { CartLevel } from './ShoppingCartSortDef';
import ShoppingCartSortRootLogic from './ShoppingCartSortRootLogic';

/**
 * Two colours with one cart each make six cups, and the second cart is due 5 seconds after the
 * first. Passing stage number 2 keeps the guide of stage 1 out of the tests.
 */
function begin() {
  const told = startedWith(bundle, 'shoppingCartSort', 'bundleShoppingCartSort');
  enter(GameTypeDef.ShoppingCartSort);
  const colorConfigs = [0, 1].map((colorType) => ({ colorType, cartNum: 1 }));
  const root = withStage(ShoppingCartSortRootLogic, () =>
    cartStage({ colorConfigs, segmentCfgs: [], addCartDelatTime: 5, cartSpeed: 100 }, 2),
  );
  return { root, logic: root.levelLogic!, told };
}

test('a cart takes cups of its colour only, and one that is not full loses at the end', () => {
  const { logic } = begin();
  const [cart] = logic.cartComs;
  // The wrong colour goes first, so the counts must still be 0 and 6; the right one then makes
  // them 1 and 5.
  for (const fits of [false, true]) {
    const { node } = logic.cupComs.flat().find(({ color }) => (color === cart.color) === fits)!;
    touch(logic.cupRoot, node, cart.node);
    expect([cart.cupNum, logic.cupRemainCount]).toEqual(fits ? [1, 5] : [0, 6]);
  }
  // Pins the deadline of the unfilled cart between 17 and 20 seconds at speed 100.
  stage.run(17);
  expect(LevelOutcome.isDecided).toBe(false);
  stage.run(3);
  expect(LevelOutcome.isDecided).toBe(true);
});

test('a shuffle that comes too late sends for slower carts, and is sold again once they are slow', () => {
  const { root, told } = begin();
  stage.run(16);
  root.onClickShuffleAll();
  root.onClickSlowDown();
  root.onClickShuffleAll();
  // Each reward without a word is a video.
  expect(told).toEqual(['来不及了，先减速吧', undefined, undefined]);
});

test('the tools slow the carts once, and fill them even while a cup is held', () => {
  const { root, logic, told } = begin();
  root.onClickSlowDown();
  root.onClickSlowDown();
  const { x, y } = logic.cupComs[0][0].node.worldPlace;
  const finger = stage.finger().down(x, y);
  stage.step();
  // The first call fills the only cart, so the second finds none and is refused. The cup under the
  // finger must not upset this: three of six cups remain, and the next cart comes in at the slow
  // speed too.
  root.onClickFillIn();
  root.onClickFillIn();
  root.onClickShuffleAll();
  finger.up();
  stage.run(4);
  expect([told.filter(Boolean), logic.cupRoot.children.length, logic.cartComs[0].speed]).toEqual([
    ['已经减速', '当前没有购物车'],
    3,
    logic.cartSlowSpeed,
  ]);
  root.onClickFillIn();
  expect(root.isGameOver).toBe(true);
});

/** Needs 1.9 s a cup, and looks at the shelves only when the next one is due. */
function unhurriedBot(): Solution {
  // Only the drag of cartBot is kept, and its own pause is dropped. The drag of 0.5 s and the wait
  // of 1.4 s add up to 1.9 s, the same as a turn without a cup to serve.
  const [drag] = cartBot() ?? [];
  return drag ? [drag, { wait: 1.4 }] : [{ wait: 1.9 }];
}

test.each(Object.entries(levels as Record<string, CartLevel>))('stage %s is won without haste', (number, level) => {
  // Array.from passes the index as second argument, so the seeds are 0 to 9, and at least nine of
  // these ten deals must be won.
  const isWon = (_: unknown, seed: number) =>
    tryLevel({
      kind: GameTypeDef.ShoppingCartSort,
      folder: 'shoppingCartSort',
      level: () => cartStage(level, Number(number)),
      root: cartRoot,
      solution: [{ bot: 1 }],
      bot: unhurriedBot,
      seed,
    }).win;
  // A rare deal asks for a little more.
  expect(Array.from({ length: 10 }, isWon).filter(Boolean).length).toBeGreaterThan(8);
});
