/*
 * Plays the first stages through the real bundle, with touches on tiles and calls of the tool
 * methods. The tests check what the tools do to the three lists, what they tell the player, and
 * how they wait for animations and windows. Time moves only through stage.run, so each wait is
 * chosen to outlast what it waits for.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { stage } from '../../../engine';
import { MahjongTypeArr } from '../common/mahjong/MahjongLineUtil';
import { needShowMask } from '../common/mahjong/PileTile';
import bundle from './bundle';
import { MajhongEliminationGameRootLogic } from './MajhongEliminationGameRootLogic';

/** The first stage, with no two tiles alike. */
function table() {
  const told = startedWith(bundle, 'majongElimination', 'bundleMajhongElimination');
  enter(GameTypeDef.MajhongElimination);
  const root = stage.root.first(MajhongEliminationGameRootLogic)!;
  const logic = root.levelLogic!;
  // With all kinds different no triple can vanish, so the bar holds exactly what was taken.
  for (const [i, tile] of logic.crushCptList.entries()) tile.init(MahjongTypeArr[i]);
  const take = (count: number) =>
    Array.from({ length: count }, () => {
      // The last tile of the list lies on top, and each take removes it, so the next call finds
      // another.
      const tile = logic.crushCptList.at(-1)!;
      touch(tile.node);
      stage.run(0.2);
      return tile;
    });
  return { told, root, logic, take };
}

test('three tiles are moved out once, and one that comes back can be undone onto the board', () => {
  const { told, root, logic, take } = table();
  // The bar is still empty, so this only yields the first message.
  root.onClickBack();
  const taken = take(4);
  root.onClickMoveOut();
  // Refused, because three tiles are already set aside.
  root.onClickMoveOut();
  expect(told).toEqual(['无法再撤回了', '麻将消消移出', '无法使用移除']);
  touch(taken[0].node);
  // The fourth tile had stayed in the bar, and the first joins it after being set aside.
  expect(logic.bottomCptList).toEqual([taken[3], taken[0]]);
  root.onClickBack();
  stage.run(0.5);
  expect([taken[0].node.x, taken[0].node.y]).toEqual([taken[0].startX, taken[0].startY]);
  expect(logic.crushCptList.filter(needShowMask).every((tile) => tile.maskNode.active)).toBe(true);
});

test('a shuffle keeps places and kinds, and an undo waits for its end', () => {
  const { root, logic, take } = table();
  for (const [i, tile] of logic.crushCptList.entries()) tile.init(MahjongTypeArr[i % 4]);
  const kinds = () => logic.crushCptList.map((tile) => tile.crushId).sort();
  // Counted before one is taken: the kinds can match again only if the undo has brought that tile
  // back.
  const before = kinds();
  take(1);
  root.onClickMix();
  // Asked for in the middle of the whirl, which lasts 1.1 seconds; the 2 seconds below leave time
  // for both.
  root.onClickBack();
  stage.run(2);
  expect(kinds()).toEqual(before);
  expect(logic.crushCptList.every(({ node, startX, startY }) => node.x === startX && node.y === startY)).toBe(true);
});

test('the key knows of the slot that a revive has opened', () => {
  const { told, root, logic } = table();
  App.inst.dispatchEventWith(EventDef.GameRevive);
  root.onClickAddPos();
  // The revive has already raised the limit from 7 to 8, so the key refuses instead of selling a
  // second slot.
  expect([logic.limitBottomNum, told]).toEqual([8, ['无法继续增加格子']]);
});

test('a stage that is due under the pause window waits, so that its entrance cannot block that window', () => {
  const { root } = table();
  const { GamePauseUI } = UIDef.Urls.UI;
  root.enterLevel(2);
  UIWind.show(GamePauseUI);
  // Far longer than a change of stage would need, yet nothing may appear while the window is open.
  stage.run(3);
  expect(root.levelNode).toBeUndefined();
  UIWind.hide(GamePauseUI);
  stage.run(0.5);
  expect(root.levelNode).toBeDefined();
});
