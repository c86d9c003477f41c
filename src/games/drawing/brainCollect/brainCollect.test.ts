/*
 * Plays one small board with three strokes and checks who wins, the collector's last motion and
 * which things are left.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Node } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import { type EnclosureBoard, posts } from '../common/enclosure/board';
import { BrainCollectGameLogic } from './BrainCollectGameLogic';
import { brainCollectLevel } from './level';

const board: EnclosureBoard = {
  theme: 'fruit',
  wanted: [
    ['banana', -150, 100],
    ['peach', 0, 100],
  ],
  unwanted: [['axe', 200, 100]],
  links: 32,
};

test.each([
  ['all that is wanted', -240, 100, true, 'shengli', ['axe']],
  ['too little', -75, 100, false, 'daiji', ['banana', 'axe']],
  ['the wrong thing', 100, 300, false, 'shibai', ['banana', 'peach']],
])('%s is collected', (_name, left, right, win, motion, rest) => {
  // The level is built inside the trial, so its node is kept here to be looked into afterwards.
  let made!: Node;
  const level = () => (made = brainCollectLevel(board));
  // The stroke is a box between the two posts: from -75 to 100 it holds the peach at 0, but
  // neither the banana at -150 nor the axe at 200.
  const drag = [posts[0], [left, -100], [left, 200], [right, 200], [right, -100], posts[1]] as const;
  expect(tryLevel({ kind: GameTypeDef.BrainCollect, folder: 'BrainCollect', level, solution: [{ drag }] }).win).toBe(
    win,
  );
  expect(made.get(BrainCollectGameLogic)!.player.curAniName).toBe(motion);
  expect(made.child('gameObjectRoot')!.children.map(({ name }) => name)).toEqual(rest);
});
