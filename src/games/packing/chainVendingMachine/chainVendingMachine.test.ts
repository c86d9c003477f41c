/*
 * Plays a real stage by touch to check that a column picked in the middle of its refusal shake
 * ends up upright. The two columns need different front kinds, so that the second touch is refused
 * and starts the shake.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import bundle from './bundle';
import ChainVendingMachineGameLogic from './ChainVendingMachineGameLogic';

test('what is taken while it still shakes its head stands straight afterwards', () => {
  startedWith(bundle, 'chainVendingMachine', 'bundleChainVendingMachine');
  enter(GameTypeDef.ChainVendingMachine);
  const { columns } = LevelRoot.inst.levelNode!.first(ChainVendingMachineGameLogic)!;
  const chosen = columns.find(({ items }) => items.length)!;
  const other = columns.find(({ items, frontId }) => items.length && frontId !== chosen.frontId)!;
  touch(chosen.node);
  stage.run(0.3);
  touch(other.node);
  stage.run(0.1);
  // Proves that the shake is under way; without it the last check would mean nothing.
  expect(other.items.at(-1)!.node.angle).not.toBe(0);
  // The refusal ended the choice, so this touch picks the column, and arrange stops the shake.
  touch(other.node);
  stage.run(1);
  expect(other.items.map(({ node }) => node.angle)).toEqual(other.items.map(() => 0));
});
