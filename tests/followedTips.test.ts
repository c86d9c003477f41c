/*
 * Follows what the tips say in one level of each listed game and checks that this wins. A stage is
 * entered, its tip is read from the played node, and misledBy plays the board by it; undefined
 * means that nothing went wrong. The second test covers the gap after a stage has ended.
 */
import { expect, test } from 'vitest';
import { App } from '../src/core/app/App';
import { EventDef } from '../src/core/app/EventDef';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { stage } from '../src/engine';
import { misledBy, readTip } from '../tools/proof/followTip';
import { enterStage, silence, takeErrors } from '../tools/proof/game';
import { lacksTip } from '../tools/proof/tip';

silence();

// All others are followed by the proof.
test.each<[keyof typeof GameTypeDef, level: number]>([
  ['SharkRescue', 20],
  ['BrainHoleSort', 61],
  ['IntellectOrange', 10],
  ['EliminateRescue', 2],
  ['RingRemoval', 35],
  ['PigGoHome', 10],
  ['MathProblem', 160],
  ['PutOutNail', 5],
  ['HuaRongDao', 2],
  ['ClassSort', 22],
  ['BlocksUpgrade', 1],
  ['EliminateBlocks', 4],
  ['CutRopeWearMatch', 5],
  ['GearRescue', 3],
])('whoever does what the tip of %s shows wins level %i', async (name, level) => {
  const board = { kind: GameTypeDef[name], level };
  const { played, root } = await enterStage(board, 0);
  expect(lacksTip(root)).toBe(false);
  expect(await misledBy(readTip(played)!, board, 0)).toBeUndefined();
});

test('between two stages the tip is words alone', async () => {
  const { played, root } = await enterStage({ kind: GameTypeDef.EliminateBlocks, level: 1 }, 0);
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  // Steps until the finished stage is destroyed, for 600 steps at most.
  for (let i = 0; i < 600 && played.valid; i++) stage.step();
  // Drops errors from the change of stages, so that the last line judges the reading of the tip
  // alone.
  takeErrors();
  expect(lacksTip(root)).toBe(false);
  expect(readTip(root)).toBeUndefined();
  expect(takeErrors()).toEqual([]);
});
