/*
 * Checks the climb from single jumps up to whole towers, mostly by touches on a running stage.
 * Small levels made here go through tryLevel with fixed tap times, while the towers of the bundle
 * are climbed by a loop that watches the arrows and taps when one reaches the feet. A lone block,
 * stepped by hand, shows where it stops. The stage is shared, so what is read from it belongs to
 * the level entered last.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { StorageData } from '../../../core/save/StorageData';
import { component, Label, type Node, node, stage } from '../../../engine';
import { LevelSystem } from '../../../flow/levels/LevelSystem';
import { tryLevel } from '../../../kits/makers/trial';
import bundle from './bundle';
import type { Floor } from './gaits';
import { reachTheTopLevel } from './level';
import { ReachTheTopBlock } from './ReachTheTopBlock';
import { ReachTheTopRoleState, ReachTheTopSpeedType } from './ReachTheTopDef';
import { ReachTheTopGameLogic } from './ReachTheTopGameLogic';
import { ReachTheTopRole } from './ReachTheTopRole';

/** Blocks that arrive 0.9 s after the first tap, and then every 2 s. */
const play = (count: number, times: number[]) =>
  tryLevel({
    kind: GameTypeDef.ReachTheTop,
    folder: 'reachTheTop',
    level: () =>
      reachTheTopLevel({ theme: 0, floors: Array.from({ length: count }, (_, i): Floor => ['steady', 1, 2 * i, 0]) }),
    solution: times.map((at) => ({ tap: [0, 0], at })),
    seconds: 4,
  }).win;
/**
 * A function, not a constant, because each level entered brings a new tree.
 */
const root = () => stage.root.first(ReachTheTopGameLogic)!.node.find('mask/root')!;

// The block arrives at 0.9 s: a tap 0.25 s before clears it, one 0.02 s before doesn't. The jump
// of 0.2 still lasts at 0.6, so that tap is lost, whereas the jump of 0.05 is over by 0.7. The
// result is undefined while the level is undecided.
test.each<[string, number[], boolean | undefined]>([
  ['nothing moves before the first tap', [], undefined],
  ['standing still', [0], false],
  ['a jump in time', [0, 0.65], true],
  ['a jump too late', [0, 0.88], false],
  ['a jump too early, and a tap in the air', [0, 0.2, 0.6], false],
  ['a jump for nothing, then one in time', [0, 0.05, 0.7], true],
])('%s', (_name, times, win) => {
  expect(play(1, times)).toBe(win);
});

test('the view climbs from the fourth floor on, and a hit leaves it there', () => {
  play(3, [0, 0.65, 2.65, 4.65]);
  expect(root().y).toBe(0);
  // Five jumps for six floors: the sixth block, due at 10.9 s, hits the standing figure.
  expect(play(6, [0, 0.65, 2.65, 4.65, 6.65, 8.65])).toBe(false);
  stage.run(0.5);
  const fifth = root().child('blockRoot')!.children[4];
  // The fifth block, the last one climbed, rests 100 below the middle of the stage, which is the
  // floorTargetY of the level.
  expect(fifth.worldPlace.y - stage.height / 2).toBeCloseTo(-100);
});

test('who jumps as an arrow reaches the feet climbs every tower', () => {
  startedWith(bundle, 'reachTheTop');
  const climb = (level: number) => {
    enter(GameTypeDef.ReachTheTop, level);
    const logic = stage.root.first(ReachTheTopGameLogic)!;
    const role = root().first(ReachTheTopRole)!;
    const touchArea = logic.node.child('touch')!;
    const isUnderFoot = (arrow: Node) => {
      // Distance from the arrow's tip to the figure, positive while it is still coming; scaleX
      // makes it the same from both sides. With the figure at 0, a block at −250 gives 250 − 178 =
      // 72, one at 250 gives −(−250 + 178) = 72, each less half the arrow's width.
      const tip = arrow.scaleX * (role.node.x - arrow.parent!.x - arrow.x) - arrow.width / 2;
      return tip < 20 && tip > -20;
    };
    touch(touchArea);
    // The limit ends a climb that was lost or is stuck, so that the test fails instead of hanging.
    for (let steps = 0; steps < 1800 && role.state !== ReachTheTopRoleState.Win; steps++) {
      const next = root().child('blockRoot')!.children[logic.curFloorIndex];
      // After the last floor there is no next block, and time just runs on until the win. A tap
      // itself takes no time.
      if (role.state === ReachTheTopRoleState.Idel && next && isUnderFoot(next.child('arrow')!)) touch(touchArea);
      else stage.step();
    }
    return role.state;
  };
  for (let level = 1; level <= 10; level++) expect(climb(level), `level ${level}`).toBe(ReachTheTopRoleState.Win);
});

test('tries are counted for each level', () => {
  startedWith(bundle, 'reachTheTop');
  const shown = () => root().child('playTimes')!.get(Label)!.text;
  enter(GameTypeDef.ReachTheTop, 2);
  expect(shown()).toBe('已尝试\n0次');
  LevelSystem.gotoSameLevel();
  stage.run(4);
  expect(shown()).toBe('已尝试\n1次');
  // Two entries into level 2 are stored as 2, while the label shows the one try before the present
  // one.
  expect(StorageData.getCurrPlayerData().playerData.reachTheTopPlayedMap).toEqual({ 2: 2 });
});

// At 10 a step, −25 goes to −15 and −5 and would then reach 5, but is held at 0; −20 meets 0 after
// two steps. From 0 itself five steps lead to 50.
test.each([
  ['crosses its place stops there', -25, 0],
  ['lands exactly on its place stops there', -20, 0],
  ['starts on its place never stops', 0, 50],
])('a block that %s', (_name, x, end) => {
  // The phase of 9 s outlasts the five steps, so that a halt can't come from its end.
  const speedInfos = [{ speedType: ReachTheTopSpeedType.Velocity, num: 10, time: 9 }];
  const block = node('floor', { x }, [component(ReachTheTopBlock, { speedInfos })]).get(ReachTheTopBlock)!;
  block.start();
  for (let i = 0; i < 5; i++) block.onUpdate(1);
  expect(block.node.x).toBe(end);
});
