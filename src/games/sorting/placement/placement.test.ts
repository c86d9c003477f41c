import { expect, test } from 'vitest';
import { enter, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import bundle from './bundle';
import { placementStage } from './level';
import PlacementGameRootLogic from './PlacementGameRootLogic';

function begin(types: number[], items: number[]) {
  const told = startedWith(bundle, 'placement', 'bundlePlacement');
  enter(GameTypeDef.Placement);
  const holders = types.map((type, i) => ({ type, item: items[i], clue: 'open' as const }));
  const root = withStage(PlacementGameRootLogic, () =>
    placementStage({ cols: types.length - 1, holders, hint: '', solution: ['0>1'] }, 2),
  );
  const logic = root.levelLogic!;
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
  tap(0, 2, 1, 0);
  expect([held(), logic.lastClickItem]).toEqual([[0, 1, 2], undefined]);
});

test('an item in the spare holder keeps the stage from being won', () => {
  const { root, tap } = begin([1, 2, 0], [0, 1, 2]);
  tap(1, 0);
  expect(root.levelLogic).toBeDefined();
  tap(2, 1);
  expect(root.levelLogic).toBeUndefined();
});

test('the reset loads the stage afresh', () => {
  const { root, logic, told } = begin([1, 2, 0], [2, 1, 0]);
  root.onClickReset();
  stage.run(1);
  expect([told, logic.node.valid, root.levelLogic?.node.valid]).toEqual([['合理放置它重置'], false, true]);
});
