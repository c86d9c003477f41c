import { beforeEach, expect, test, vi } from 'vitest';
import { CommonTipSystem } from '../../../core/CommonTipSystem';
import { addBundle, stage } from '../../../engine';
import { GameTypeDef } from '../../../flow/GameTypeDef';
import { LevelRoot } from '../../../flow/LevelRoot';
import { switchGame } from '../../../menu/listedGames';
import { registerShared } from '../../../registry';
import { startAnew } from '../../../startAnew';
import bundle from './bundle';
import ScrewGroupGameRootLogic from './ScrewGroupGameRootLogic';

registerShared();
for (const name of ['screwGroup', 'bundleScrewGroup']) addBundle(name, bundle);
let root: ScrewGroupGameRootLogic;
const posts = () => root.levelLogic!.containerLogicArr;

beforeEach(() => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
  switchGame(GameTypeDef.ScrewGroup, 1, () => {});
  stage.run(5);
  root = LevelRoot.inst.levelNode!.get(ScrewGroupGameRootLogic)!;
});

test.each([
  [
    'a run is split where only one nut fits',
    [
      [2, 4, 4],
      [2, 2, 4],
    ],
    ['24', '2244'],
  ],
  ['another colour sends it back', [[2, 4], [2]], ['24', '2']],
  ['a full post takes nothing', [[4], [2, 2, 4, 4]], ['4', '2244']],
  ['an empty post takes the whole run', [[2, 4, 4, 4], []], ['2', '444']],
])('%s, also when touched during the lift', (_, stacks, expected) => {
  for (const [i, stack] of stacks.entries()) posts()[i].initScrewContainer(stack);
  stage.run(0.1);
  for (const i of [0, 1]) {
    const { x, y } = posts()[i].node.toWorld({ x: 0, y: 70 });
    const finger = stage.finger().down(x, y);
    stage.step();
    finger.up();
    stage.step();
  }
  stage.run(2);
  expect(
    posts()
      .slice(0, 2)
      .map(({ names }) => names.join('')),
  ).toEqual(expected);
  expect(root.levelLogic!.source).toBeUndefined();
});

test('one post can be added in a level, and a reset takes it away', () => {
  const toast = vi.spyOn(CommonTipSystem, 'showCommonTip');
  root.onClickAddContainer();
  stage.run(0.5);
  expect(posts()).toHaveLength(4);
  root.onClickReset();
  stage.run(1);
  root.onClickAddContainer();
  stage.run(0.5);
  expect(posts()).toHaveLength(3);
  expect(toast).toHaveBeenCalledWith('不能再加了');
});
