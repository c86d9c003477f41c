/*
 * Plays a tiny wall through the real level, buttons and clock, and checks what the board holds
 * after throws, undo, hint, removal and revive. Each test begins a fresh game, touches nodes as a
 * player would and then runs the stage for a chosen time, so that it can look at the middle of a
 * movement as well as at its end.
 */
import { expect, test } from 'vitest';
import { acceptRevive, enter, startedWith, touch } from '../../../../tests/inGame';
import { GamingData } from '../../../core/app/GamingData';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { gameBundle } from '../../../kits/gameBundle';
import { DartBalloonGameLogic } from './DartBalloonGameLogic';
import { dartRoot, dartStage } from './level';
import type { Wall } from './wall';

/** The first dart flies right, over its balloon and against the second, which flies down onto the wrong colour. */
const wall: Wall = {
  lines: 2,
  columns: 4,
  seconds: 30,
  balloons: [
    [0, 1, 0],
    [1, 3, 0],
  ],
  darts: [
    [0, 0, 0, 2],
    [0, 3, 1, 1],
  ],
};

/**
 * Both levels get the same wall, so that a win can be seen as progress from 1 to 2.
 */
function begin() {
  const levels = { 1: wall, 2: wall };
  const told = startedWith(
    gameBundle({ folder: 'DartBalloon', levels, level: dartStage, root: dartRoot }),
    'bundleDartBalloon',
    'DartBalloon',
  );
  enter(GameTypeDef.DartBalloon);
  const level = LevelRoot.inst.levelNode!;
  const board = level.first(DartBalloonGameLogic)!;
  // A number taps the dart of that index, a string the tool button of that name. Zero seconds
  // leaves the game at the very moment of the touch.
  const tap = (what: number | string, seconds = 0.8) => {
    touch(typeof what === 'number' ? board.dartList[what].node : level.find(`btnGroup/${what}`)!);
    stage.run(seconds);
  };
  // A balloon counts as shown only if it is alive too, so one in the middle of its burst is
  // already false.
  const shown = () => board.balloonList.map((one) => one.isLife && one.node.active);
  return { told, board, tap, shown };
}

// The struck dart stands at 150, so the thrown one rests one cell before it, at 150 - 100 = 50.
test('a dart stops before another; undo in the middle of the burst brings all back', () => {
  const { board, tap, shown } = begin();
  tap(0, 0.3);
  expect([board.dartList[0].node.x, shown()]).toEqual([50, [false, true]]);
  tap('撤回');
  expect([board.dartList[0].node.x, shown()]).toEqual([-150, [true, true]]);
});

// The last column tells whether the revive also refills the clock, seen as more than 55 seconds
// left. The fatal throw must not stay behind as a step that can be undone.
test.each([
  ['in time', 20, false],
  ['in the last seconds', 3, true],
  ['as the time runs out', 0.04, true],
])('a wrong colour %s is undone by the revive', (_, seconds, bringsMinute) => {
  const { board, tap, shown } = begin();
  board.countDown.timeCount = seconds;
  tap(1, 5);
  expect(board.gameOver).toBe(true);
  acceptRevive();
  expect(board.countDown.timeCount > 55).toBe(bringsMinute);
  expect([board.gameOver, board.dartList[1].node.y, shown(), board.stepList]).toEqual([false, 50, [true, true], []]);
});

// Dart 0 is the hinted one, as dart 1 has the wrong colour before it. Had the tap on dart 1
// counted, the game would be over.
test('a hint lets only its dart fly, and shuts off other tools', () => {
  const { board, tap, told } = begin();
  tap('撤回');
  tap('提示');
  tap(1);
  tap('消除');
  expect([board.gameOver, told]).toEqual([false, ['没有可撤回的步骤！', '飞镖气球提示', '请先完成提示！']]);
  tap(0);
  expect(board.isTip).toBe(false);
});

// With the wrong balloon gone dart 1 flies off and leaves dart 0 a free line. Its 650 units to the
// edge take about 0.38 seconds at speed 1700, longer than the 0.1 left on the clock.
test('the removal clears the way; the last dart may fly beyond the time', () => {
  const { board, tap } = begin();
  tap('消除');
  touch(board.balloonList[1].node);
  tap(1);
  board.countDown.timeCount = 0.1;
  tap(0, 7);
  expect(GamingData.curGamePro).toBe(2);
});

// After the first throw dart 0 stands right before dart 1, and dart 1 still faces the wrong
// colour: no throw is left to hint at. Once the last balloon is removed, dart 1 is free but has
// nothing to burst, hence the other message.
test('hint and removal say that they find nothing', () => {
  const { board, tap, told } = begin();
  tap(0);
  tap('提示');
  expect([told.at(-1), board.isTip]).toEqual(['没有可提示的飞镖', false]);
  tap('消除');
  touch(board.balloonList[1].node);
  tap('消除');
  expect([told.at(-1), board.isRemove]).toEqual(['没有可消除的气球', false]);
  tap('提示');
  expect(told.at(-1)).toBe('前面空着的飞镖，也点一下');
});

// No time passes after the tap on the hint, so the balloon's node is still active while the hint
// already takes it as gone.
test('the removal says what it waits for; a hint in the middle of the burst finds the way free', () => {
  const { board, tap, told } = begin();
  tap(0);
  tap('消除');
  expect(board.removeHint.active).toBe(true);
  touch(board.balloonList[1].node);
  expect(board.removeHint.active).toBe(false);
  tap('提示', 0);
  expect([board.balloonList[1].node.active, told.at(-1)]).toEqual([true, '前面空着的飞镖，也点一下']);
});

// Stepping ends as soon as the win is set, so the undo comes before the next wall can replace this
// one.
test('a won wall takes no throw back', () => {
  const { board, tap, told, shown } = begin();
  tap('消除');
  touch(board.balloonList[1].node);
  tap(1);
  tap(0, 0);
  while (!board.win) stage.step();
  tap('撤回');
  expect([told, shown()]).toEqual([
    ['飞镖气球撤回', '没有可撤回的步骤！'],
    [false, false],
  ]);
});

// Taps the thrown dart or the struck one, at the collision or two steps later. The undo is called
// on the board itself, because the button is not ready once the struck dart has hit the wrong
// colour and ended the game.
test('a dart that is thrown again while it still rebounds leaves both darts on their cells', () => {
  for (const hasty of [0, 1])
    for (const steps of [0, 2]) {
      const { board, tap } = begin();
      const [thrown, struck] = board.dartList;
      tap(0, 0);
      while (board.isFire) stage.step();
      for (let i = 0; i < steps; i++) stage.step();
      tap(hasty);
      board.onClickWithdraw();
      expect([thrown.node.x, struck.node.x, struck.node.y]).toEqual([50, 150, 50]);
    }
});

// The picture's scale is read during the hop; the further half second keeps one hop from being
// taken for the next.
test('who taps a balloon is shown the darts, or the hinted one alone', () => {
  const { board, tap } = begin();
  const hopping = () => {
    touch(board.balloonList[0].node);
    stage.run(0.1);
    const hops = board.dartList.map(({ node }) => node.child('picture')!.scale > 1);
    stage.run(0.5);
    return hops;
  };
  expect(hopping()).toEqual([true, true]);
  tap('提示');
  expect(hopping()).toEqual([true, false]);
});
