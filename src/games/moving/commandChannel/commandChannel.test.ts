/*
 * Plays small harbours through the real level root and checks where ships end up, what can be
 * undone or flipped, and which tips are shown. Each test lists its ships and a solution of taps by
 * ship index, waits and tool names; play runs these and returns the win. State is read afterwards
 * from the level still in place, so a test calls play before it looks at the logic.
 */
import { expect, test, vi } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { CommandChannelMoveState } from './CommandChannelDef';
import { CommandChannelGameLogic } from './CommandChannelGameLogic';
import { hull, type Ship } from './harbour';
import { channelRoot, channelStage, channelWords } from './level';

/**
 * Looked up afresh at each call, because every play sets up its own level.
 */
const logic = () => LevelRoot.inst.levelNode!.first(CommandChannelGameLogic)!;
const ship = (x: number, y: number, heading: number, turns = ''): Ship => ({ x, y, heading, turns });

/** "revoke" and "flip" stand for the rewards of the tools. */
function play(ships: Ship[], solution: Solution, seconds = 3) {
  // Calls the logic directly, past the root's checks, and adds no further moves to the solution.
  const useTool = (tool: 'revoke' | 'flip'): Solution => {
    logic()[tool]();
    return [];
  };
  return tryLevel({
    kind: GameTypeDef.CommandChannel,
    folder: 'commandChannel',
    level: () => channelStage({ columns: 3, rows: 4, ships }, 2),
    root: channelRoot,
    words: (move) => (move === 'revoke' || move === 'flip' ? useTool(move) : channelWords(move)),
    solution,
    seconds,
  }).win;
}
/**
 * Places are rounded, since steps and turns leave fractions.
 */
const poseOf = (i: number) => {
  const { node, curArrowIndex } = logic().ships[i];
  return [Math.round(node.x), Math.round(node.y), node.angle, curArrowIndex];
};
const rest = { wait: 2.5 };
/**
 * Both lie in column 2, one heading up and the other down.
 */
const facing = [ship(2, 1, 0), ship(2, 5, 2)];

// From the berth at x 0 it goes left at one crossing and right at the next, which brings it to x
// -200 at angle 0. The second ship is never tapped, so the stage isn't won.
test('a ship takes its turns, then passes all further crossings', () => {
  play([ship(2, 1, 0, 'LR'), ship(4, 1, 0)], ['0']);
  expect(logic().ships[0].node).toMatchObject({ active: false, angle: 0, x: expect.closeTo(-200) });
});

test('ships that meet bow to bow stop, and a tap on a blocked one is no move', () => {
  expect(play(facing, ['0', '1', rest, '0', '1'])).toBeUndefined();
  expect(logic().ships.map(({ moveState }) => moveState)).toEqual([
    CommandChannelMoveState.Stop,
    CommandChannelMoveState.Stop,
  ]);
  // Four taps, but only the first of each ship moved it.
  expect(logic().stepStack).toHaveLength(2);
});

// In the first row the ship ahead is still free, so nothing is told. In the second a third ship
// can go on, so the tip is about the pair; in the third none can, and that tip comes first.
test.each([
  ['a ship waits behind another', [ship(2, 1, 0), ship(2, 3, 0)], ['0'], []],
  ['two meet bow to bow', [...facing, ship(0, 1, 0)], ['0', '1'], ['两船顶住了，撤回或翻转一艘吧']],
  ['no ship can go on', facing, ['0', '1'], ['船都堵住了，撤回或翻转一艘吧']],
])('what only a tool can free is told once: %s', (_, ships, taps, told) => {
  const tell = vi.spyOn(CommonTipSystem, 'showCommonTip');
  // The spy would otherwise still hold the calls of the row before.
  tell.mockClear();
  play(ships, [...taps, rest]);
  expect(tell.mock.calls.map(([words]) => words)).toEqual(told);
});

// After the flip tool, the first tap turns ship 0 about and the second sends it off, which clears
// the way for ship 1.
test('a flipped ship frees both', () => {
  expect(play(facing, ['0', rest, 'flip', '0', '0', rest, '1'])).toBe(true);
});

test('a ship that sails is not flipped, and the choice goes on waiting', () => {
  play([ship(2, 1, 0), ship(0, 1, 0)], [{ wait: 0.1 }, '0', { wait: 0.05 }, 'flip', { wait: 0.02 }, '0'], 0.1);
  expect([poseOf(0)[2], logic().isSelectToFlip]).toEqual([0, true]);
});

// Undoing stops the ship and lifts it above the mask, so the waiting choice accepts it.
test('but it is when it has been taken back', () => {
  play([ship(2, 1, 0), ship(0, 1, 0)], [{ wait: 0.1 }, '0', { wait: 0.05 }, 'flip', 'revoke', '0'], 0.1);
  expect([poseOf(0)[2], logic().isSelectToFlip]).toEqual([180, false]);
});

test.each([0.05, 0.1, 2.5])(
  'undoing after %d s puts the ship back, also out of a turn or from the open sea',
  (wait) => {
    play([ship(2, 1, 0, 'LR'), ship(4, 1, 0)], ['0', { wait }, 'revoke'], 1);
    // Berth 2, 1 of three columns and four rows lies at (2 - 3 + 1) * 100 = 0 and (1 - 4 + 1) *
    // 100 = -200.
    expect([poseOf(0), logic().ships[0].node.active]).toEqual([[0, -200, 0, 0], true]);
  },
);

// The tap is noted only after the turn, so undoing leads back to a clean 90 degrees.
test('a tap in the middle of a turn is never undone to a slanting course', () => {
  play([ship(2, 1, 0, 'L'), ship(4, 1, 0)], ['0'], 0.05);
  const [first] = logic().ships;
  expect(first.moveState).toBe(CommandChannelMoveState.Rotate);
  first.onClickToMove();
  stage.run(0.4);
  logic().revoke();
  expect(first.node.angle).toBe(90);
});

// The centres are 100 apart and the hulls 128 long, so unpressed pictures would overlap by 28. Bow
// and stern meet only if the stopped one is shortened by that much.
test('a ship that is stopped after its turn is not drawn over the one ahead', () => {
  play([ship(2, 1, 0, 'L'), ship(1, 2, 1)], ['0'], 1.5);
  const [stopped, ahead] = logic().ships;
  const bow = stopped.shipNode.toWorld({ x: 0, y: hull.height / 2 });
  const stern = ahead.shipNode.toWorld({ x: 0, y: -hull.height / 2 });
  expect(bow.x).toBeCloseTo(stern.x, 0);
});
