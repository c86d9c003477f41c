/*
 * Plays small boards of the placement game through touches and checks what the logic then holds,
 * selects, says or reloads. Each test gets its board from begin, which starts the bundle, enters
 * the game and puts up one stage. The tests then act by tap or by raw touches, run the stage to
 * let moves and remarks play out, and read the live logic.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import bundle from './bundle';
import { placementStage } from './level';
import PlacementGameRootLogic from './PlacementGameRootLogic';

/**
 * In both lists 0 stands for nothing: a holder of type 0 is the spare one, an item 0 an empty
 * place. So [1, 2, 0] with [2, 1, 0] is two holders with swapped items and a free spare.
 */
function begin(types: number[], items: number[]) {
  const told = startedWith(bundle, 'placement', 'bundlePlacement');
  enter(GameTypeDef.Placement);
  const holders = types.map((type, i) => ({ type, item: items[i], clue: 'open' as const }));
  const root = withStage(PlacementGameRootLogic, () =>
    placementStage({ cols: types.length - 1, holders, hint: '', solution: ['0>1'] }, 2),
  );
  const logic = root.levelLogic!;
  // The touches of one call come with no time between them, and the stage runs afterwards, so a
  // later touch can fall into a move still under way.
  const tap = (...list: number[]) => {
    for (const i of list) touch(logic.itemLogicArr[i].node);
    stage.run(1);
  };
  return { root, logic, told, tap, held: () => logic.itemLogicArr.map(({ curItemType }) => curItemType) };
}

test('a second full holder only puts the item back, and taps during a move are dropped', () => {
  const { logic, tap, held } = begin([1, 2, 0], [2, 1, 0]);
  tap(0, 1);
  expect(logic.lastClickItem).toBeUndefined();
  // Item 2 sets off for the spare holder, and the touches on 1 and 0 arrive before it has landed.
  tap(0, 2, 1, 0);
  expect([held(), logic.lastClickItem]).toEqual([[0, 1, 2], undefined]);
});

test('an item in the spare holder keeps the stage from being won', () => {
  const { root, tap } = begin([1, 2, 0], [0, 1, 2]);
  // Leads to [1, 0, 2], with item 2 still in the spare holder; the next pair of taps gives [1, 2,
  // 0].
  tap(1, 0);
  expect(root.levelLogic).toBeDefined();
  tap(2, 1);
  expect(root.levelLogic).toBeUndefined();
});

test('a drag from one full holder to another selects neither, and a tap that rolls there the first', () => {
  const { logic } = begin([1, 2, 0], [2, 1, 0]);
  const [a, b] = logic.itemLogicArr.map(({ node }) => node);
  touch(a, { x: 0, y: 0 }, a.toLocal(b.worldPlace));
  stage.run(0.5);
  expect([logic.lastClickItem, LevelRoot.inst.root.child('remark')?.first(Label)?.text]).toEqual([undefined, '点一下']);
  const { x, y } = a.worldPlace;
  const middle = { x: (x + b.worldPlace.x) / 2, y };
  touch(a, ...[-14, 14].map((aside) => a.toLocal({ x: middle.x + aside, y: middle.y })));
  expect(logic.lastClickItem).toBe(logic.itemLogicArr[0]);
});

test('who has filled the board himself is told that some is wrong, not who has still to begin', () => {
  const { logic, tap } = begin([1, 2, 3, 0], [2, 3, 1, 0]);
  const wordAfter = (...moves: [number, number][]) => {
    for (const move of moves) tap(...move);
    return logic.node.child('remark')?.first(Label)?.text;
  };
  // Both calls end at [3, 2, 1, 0], so the arrangement alone doesn't bring the remark: before the
  // second one, item 1 has also been moved out and back.
  expect(wordAfter([0, 3], [1, 0], [3, 1])).toBeUndefined();
  expect(wordAfter([2, 3], [3, 2])).toBe('有的颜色还不对');
});

test('the reset loads the stage afresh', () => {
  const { root, logic, told } = begin([1, 2, 0], [2, 1, 0]);
  root.onClickReset();
  stage.run(1);
  expect([told, logic.node.valid, root.levelLogic?.node.valid]).toEqual([['合理放置它重置'], false, true]);
});
