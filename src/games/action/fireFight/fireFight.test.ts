/*
 * Checks single balls against gates, walls and bombs, then whole fights with simulated players,
 * and last the handover of a finger from the opening to the fight. The ball tests build a bare
 * level and drive it by hand, while the fights take their boards from the stored levels.
 */
import { expect, test, vi } from 'vitest';
import { enter, startedWith } from '../../../../tests/inGame';
import { GamingData } from '../../../core/app/GamingData';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import bundle from './bundle';
import { FFBallMgr } from './FFBallMgr';
import { FFCannonSelf } from './FFCannonSelf';
import { FFCollisionMgr } from './FFCollisionMgr';
import { FFBallType, FFCannonState, FFOperationSign } from './FFDef';
import { FireFightLevelConfigJson } from './FireFightLevelConfig.json';
import { fireFightLevel } from './level';
import levels from './levels.json';
import type { FireFightLevel } from './things';
import { casual, standingStill, tryFight } from './trial';

const boards = levels as Record<number, FireFightLevel>;

const gate = (sign: keyof typeof FFOperationSign, value: number, y = -250) => ({
  sign: FFOperationSign[sign],
  value,
  at: [0, y] as const,
});

// Each row changes an otherwise empty fight and says how many balls reach the plank and stick.
// Gates in a row multiply, so one ball through ×2 and ×3 ends as 6. Of the 30 balls from the
// widest row, only 16 stick.
test.each<[string, Partial<FireFightLevel>, stuck: number, errors?: string[]]>([
  ['a free lane', {}, 1],
  ['+2', { gates: [gate('+', 2)] }, 3],
  ['-1', { gates: [gate('-', 1)] }, 0],
  ['÷2', { gates: [gate('÷', 2)] }, 1],
  ['÷0', { gates: [gate('÷', 0)] }, 1, ['除数不能为0']],
  ['two gates in a row', { gates: [gate('×', 2, -300), gate('×', 3, -180)] }, 6],
  ['a row wider than the field', { gates: [gate('×', 30)] }, 16],
  ['a wall', { boards: [[0, -200, 100]] }, 0],
  ['a bomb at the plank', { bombs: [[0, -50]] }, 0],
])('one ball through %s', (_, pieces, stuck, errors = []) => {
  // Clears the calls of the row before, so that each row is compared with its own errors alone.
  const error = vi.spyOn(console, 'error').mockReset();
  stage.reset();
  GamingData.curGameLevelConfig = FireFightLevelConfigJson[0];
  const level = fireFightLevel({ gates: [], boards: [], bombs: [], pace: 1, ...pieces }, 0);
  stage.root.add(level);
  const pass = level.first(FFCollisionMgr)!;
  level.first(FFBallMgr)!._addBall({ x: 0, y: -380 }, undefined, { x: 0, y: 800 }, FFBallType.Self);
  // No opening has run, so the game logic would not pass frames on. The loop therefore drives the
  // collision manager itself, for 45 steps or 0.75 seconds.
  for (let step = 0; step < 45; step++) {
    stage.step();
    pass.onUpdate(1 / 60);
  }
  expect(pass.maskCtrl.typeNums.map(({ length }) => length)).toEqual([stuck, 0]);
  expect(error.mock.calls.flat()).toEqual(errors);
});

test('standing still loses the first fight', () => {
  expect(tryFight(boards[200501], standingStill).win).toBe(false);
});

test.each([200502, 200506, 200511])('who looks for two seconds first has not lost fight %i yet', (number) => {
  const runs = Array.from({ length: 10 }, (_, i) => i + 1);
  const won = runs.filter((seed) => tryFight(boards[number], [{ bot: 9 }], seed, casual(seed, 2)).win);
  // One loss in ten seeds is allowed.
  expect(won.length).toBeGreaterThanOrEqual(9);
});

test('a finger that has been lying on the field fires as the opening ends, and follows', () => {
  startedWith(bundle, 'fireFight');
  // The finger goes down before the level exists, so the touch layer never sees this start by
  // itself; the cannon can only fire if the touch is taken up when the opening ends.
  const finger = stage.finger().down(500, 300);
  enter(GameTypeDef.FireFight);
  const cannon = stage.root.first(FFCannonSelf)!;
  finger.move(450, 300);
  stage.step();
  expect([cannon.state, cannon.node.worldPlace.x]).toEqual([FFCannonState.Launch, 450]);
  finger.up();
  stage.step();
  expect(cannon.state).toBe(FFCannonState.Idle);
});
