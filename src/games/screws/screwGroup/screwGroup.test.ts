/*
 * Plays the first stage by touches and by running time forward, then looks at posts, source and
 * remarks. Each test starts from a fresh game; most replace the dealt nuts through
 * initScrewContainer. The stage has three posts: 0 and 1 carry the moves, and the third is filled
 * only where it matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import bundle from './bundle';
import ScrewGroupGameRootLogic from './ScrewGroupGameRootLogic';

let told: unknown[];
let root: ScrewGroupGameRootLogic;
/**
 * Read anew at each call, since a reset brings other posts.
 */
const posts = () => root.levelLogic!.containerLogicArr;
function tap(...indices: number[]): void {
  for (const i of indices) touch(posts()[i].node, { x: 0, y: 70 });
}

beforeEach(() => {
  told = startedWith(bundle, 'screwGroup', 'bundleScrewGroup');
  enter(GameTypeDef.ScrewGroup);
  root = LevelRoot.inst.levelNode!.get(ScrewGroupGameRootLogic)!;
});

// A post holds four: of the run 4 4 only one fits on 2 2 4, so the other stays behind.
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
  // No time passes between the two touches, so the second comes while the nuts still rise.
  tap(0, 1);
  stage.run(2);
  expect(
    posts()
      .slice(0, 2)
      .map(({ names }) => names.join('')),
  ).toEqual(expected);
  expect(root.levelLogic!.source).toBeUndefined();
});

test.each([
  [[[2, 4], [4], []], '点一下'],
  [[[2, 4], [2], []], undefined],
])('who drags nuts to a post that takes them is told to tap there: %j', (stacks, word) => {
  for (const [i, stack] of stacks.entries()) posts()[i].initScrewContainer(stack);
  stage.run(0.1);
  const [from, to] = posts().map(({ node }) => node);
  // Presses on the first post and lets go over the second, whose point is given in the first one's
  // coordinates.
  touch(from, { x: 0, y: 70 }, from.toLocal(to.toWorld({ x: 0, y: 70 })));
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('one post can be added in a level, and a reset takes it away', () => {
  root.onClickAddContainer();
  stage.run(0.5);
  expect(posts()).toHaveLength(4);
  root.onClickReset();
  stage.run(1);
  root.onClickAddContainer();
  stage.run(0.5);
  expect(posts()).toHaveLength(3);
  expect(told).toContain('不能再加了');
});

test('a word says so once no move leads on, and no longer speaks of a post that has been had', () => {
  const heard = () => root.node.all(Label).find(({ text }) => text.startsWith('再挪也没用了'))?.text;
  const fillAll = () => {
    // Each post is full, so no nut has anywhere to go, whatever lies on top.
    for (const [i, post] of posts().entries()) post.initScrewContainer(i % 2 ? [4, 2, 4, 2] : [2, 4, 2, 4]);
    tap(0, 1);
    stage.run(0.5);
  };
  fillAll();
  expect(heard()).toBe('再挪也没用了，加一格或重置吧');
  stage.run(3);
  root.onClickAddContainer();
  stage.run(0.5);
  // The bought post is empty, so a move is left again and the remark must not return.
  tap(0, 1);
  stage.run(0.5);
  expect(heard()).toBeUndefined();
  fillAll();
  expect(heard()).toBe('再挪也没用了，重置吧');
});

test('a reset while nuts fly leaves the new board open to touches', () => {
  tap(1, 2);
  root.onClickReset();
  stage.run(2);
  tap(0);
  expect(root.levelLogic!.source).toBe(posts()[0]);
});

// In the first case the fourth 2 completes its post; in the second, one more 2 still lies on the
// third post.
test.each([
  ['wins if it was the last', [[2], [2, 2, 2], []], 2],
  ['loses if another has to follow', [[2], [2, 2], [2]], 1],
])('a nut in the air as the time runs out %s', (_, stacks, next) => {
  for (const [i, stack] of stacks.entries()) posts()[i].initScrewContainer(stack);
  tap(0, 1);
  root.levelLogic!.countDown.timeCount = 0.05;
  stage.run(7);
  expect(root.curSubLevel).toBe(next);
});
