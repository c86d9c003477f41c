/*
 * Proves that a wrong gesture brings up a word about swiping, and that the right swipe takes it
 * away. Each row gives the game, the level and the points of the wrong gesture; the test replays
 * them, reads the word, and swipes from the same first point.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { Label, type Point, stage } from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { enter, silence, takeErrors } from '../tools/proof/game';
import { touch } from './inGame';

silence();

const { MoveBlock, ReasonableDemolition, FindFault } = GameTypeDef;
const at = (x: number, y: number): Point => ({ x, y });

test.each<[string, GameTypeDef, number, Point[]]>([
  ['a piece that is tapped', MoveBlock, 1, [at(-208, 194)]],
  ['a bulldozer that is tapped', ReasonableDemolition, 1, [at(0, -240)]],
  ['a swipe that is too short', ReasonableDemolition, 1, [at(0, -240), at(-40, -240)]],
  ['the painted arrows of a band', FindFault, 189, [at(290, 250)]],
])('%s: a word names the swipe that it waits for, and the swipe hushes it', async (_name, kind, level, way) => {
  const { root } = await enter({ kind, level });
  const word = () => LevelRoot.inst.root.child('remark')?.first(Label)?.text;
  stage.run(0.5);
  touch(root, ...way);
  stage.run(0.6);
  expect(word()).toBe('滑一滑');
  // The right swipe goes 90 to the left, where the short one of the table went only 40.
  touch(root, way[0], at(way[0].x - 90, way[0].y));
  stage.run(0.6);
  expect([word(), takeErrors()]).toEqual([undefined, []]);
});
