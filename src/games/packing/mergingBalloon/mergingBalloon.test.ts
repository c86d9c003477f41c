/*
 * Plays whole stages through touches and tool handlers, with time moved on by stage.run. The tests
 * check that balloons are neither lost nor doubled, which tools are refused, and how full disks
 * lead first to a revive and then to a loss.
 */
import { expect, test, vi } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, stage } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { runningStage } from '../../../kits/replay/onStage';
import bundle from './bundle';
import MergingBalloonRootLogic from './MergingBalloonRootLogic';

function begin(level: number) {
  const told = startedWith(bundle, 'mergingBalloon', 'bundleMergingBalloon');
  enter(GameTypeDef.MergingBalloon, level);
  const root = runningStage(MergingBalloonRootLogic)!;
  return { root, logic: root.levelLogic!, told };
}

test.each([1, 2, 3])('tools at any moment lose and double no balloon (%i)', (seed) => {
  const { root, logic } = begin(2);
  const random = seeded(seed);
  for (let turn = 0; !root.isGameOver && !logic.isStuck && turn < 400; turn++) {
    const target = logic.isFillIn ? logic.openedDiskComs[0].node : logic.nextBalloon;
    if (target) touch(target);
    if (random() < 0.06) root.onClickShuffleAll();
    if (random() < 0.1) root.onClickFillIn();
    if (random() < 0.03) root.onClickAddDisk();
    // Steps of up to a quarter of a second let the next touch or tool fall into the middle of a
    // flight.
    stage.run(0.25 * random());
    const held = logic.openedDiskComs.filter((disk) => !disk.isEmpty).length;
    const placed = logic.balloons.flat().filter(Boolean).length;
    // On the board, in the disks and still waiting: the three together have to make up the total.
    expect(placed + held + logic.balloonColorArr.length).toBe(logic.totalBalloonCount);
    // Counts the nodes as well, so that a balloon left behind on the screen shows up.
    expect(
      [logic.balloonRoot, logic.node.child('mergingRoot')!].map(
        ({ children }) => children.filter(({ valid }) => valid).length,
      ),
    ).toEqual([placed, held]);
    expect(logic.isFillIn && !held).toBe(false);
  }
});

test('a covered balloon only shakes, and tools without a use are refused', () => {
  const { root, logic, told } = begin(1);
  // Column 1 is odd, so columns 0 and 2 of the same row cover it, while column 0 in the front row
  // is free.
  touch(logic.balloons[0][1]!.node);
  touch(logic.balloons[0][0]!.node);
  root.onClickFillIn();
  root.onClickAddDisk();
  root.onClickAddDisk();
  // One entry for each tool in turn: a single disk is still locked, so the first press opens it
  // and the second is refused.
  expect(told).toEqual(['格子中没有可消除的气球', undefined, '格子数已满']);
});

test('full disks offer one revive, and lose the second time', () => {
  const { logic } = begin(2);
  const [revive, fail] = (['showGameFailRevive', 'showGameFail'] as const).map((name) =>
    vi.spyOn(MainUIUtils, name).mockImplementation(() => {}),
  );
  // Takes the free balloon whose colour the disks hold least, which puts off threes until the
  // disks are full. The call counts it returns add up over both rounds.
  const spoil = () => {
    for (let taps = 0; taps < 60 && !logic.isStuck; taps++) {
      const counts = logic.diskHasColors;
      const free = logic.balloons.flat().filter((balloon) => balloon?.isFront);
      touch(free.sort((a, b) => counts[a!.color] - counts[b!.color])[0]!.node);
      stage.run(0.4);
    }
    return [revive, fail].map(({ mock }) => mock.calls.length);
  };
  expect(spoil()).toEqual([1, 0]);
  // One more disk does the work of the revive, whose dialog is mocked, and lets play go on.
  logic.openDisk();
  expect(spoil()).toEqual([1, 1]);
});
