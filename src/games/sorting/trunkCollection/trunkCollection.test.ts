/*
 * Plays small one-row stages through the real game root and checks groups, losing, undo and
 * packing. A helper starts the stage with a chosen order of trunks, and the tests tap columns, run
 * the clock and read the stage's state.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { floorOf } from '../../../kits/exitBoard/floor';
import { gameBundle } from '../../../kits/gameBundle';
import { trunkRoot, trunkStage } from './level';
import TrunkCollectionRootLogic from './TrunkCollectionRootLogic';

/** One row of trunks that can all leave, the kinds of its first load as given. */
function begin(row: string, boxes: number, loads = 1) {
  // Makes one group of each digit, so the row must contain every digit exactly three times.
  const segmentInfos = [...new Set(row)].map((type) => ({ type: Number(type), count: 1 }));
  const data = { floor: floorOf('^'.repeat(row.length), 1), boxes, levelInfos: Array(loads).fill({ segmentInfos }) };
  const bundle = gameBundle({ folder: 'trunkCollection', levels: { 1: data }, level: trunkStage, root: trunkRoot });
  const told = startedWith(bundle, 'trunkCollection', 'bundleTrunkCollection');
  enter(GameTypeDef.TrunkCollection);
  const root = LevelRoot.inst.levelNode!.get(TrunkCollectionRootLogic)!;
  const logic = root.levelLogic!;
  // Overrides the shuffled deal with the given row; later loads keep their random order.
  for (const { item, col } of logic.placed) item.type = Number(row[col]);
  // Touches all columns without time passing between them, then gives the trunks time to arrive.
  const tap = (...cols: number[]) => {
    for (const col of cols) touch(logic.items[0][col]!.node);
    stage.run(0.6);
  };
  return { root, logic, told, tap };
}

test('two groups that arrive together as the last trunks both leave', () => {
  const { root, logic, tap } = begin('010101', 6);
  tap(0, 1, 2, 3, 4, 5);
  stage.run(3);
  expect([logic.remainItemCount, root.levelLogic]).toEqual([0, undefined]);
});

test('full boxes lose only without a group', () => {
  const { logic, tap } = begin('001022112', 4);
  // The boxes hold 0, 0, 1, 0 and are full, but the zeros leave.
  tap(0, 1, 2, 3);
  expect([logic.held, LevelOutcome.isDecided]).toEqual([[1], false]);
  // Now 1, 2, 2, 1 fill the boxes without a group.
  tap(4, 5, 6);
  expect(LevelOutcome.isDecided).toBe(true);
});

test('undo puts a trunk back, but reaches past no group and no load', () => {
  const { root, logic, told, tap } = begin('000111', 5, 2);
  tap(3);
  root.onClickRevoke();
  expect([logic.kinds, logic.held]).toEqual([[[0, 0, 0, 1, 1, 1]], []]);
  // The zeros leave as a group, so the earlier tap on column 3 can no longer be undone.
  tap(3, 0, 1, 2);
  root.onClickRevoke();
  // These taps empty the grid and bring the second load of six.
  tap(4, 5);
  root.onClickRevoke();
  expect([told, logic.placed.length]).toEqual([[undefined, '无法撤回', '无法撤回'], 6]);
});

test('packing completes the kind of which most wait, with one box free', () => {
  const { root, logic, tap } = begin('011220012', 5);
  // Leaves 0, 1, 1, 2 in four of five boxes, so packing fetches the third 1 from the grid.
  tap(0, 1, 2, 3);
  root.onClickPacking();
  stage.run(3);
  expect([logic.held, logic.placed.length, logic.remainItemCount]).toEqual([[0, 2], 4, 6]);
});
