/*
 * Plays the battery game by touch on small hand-made boards and checks moves, undo, advice and the
 * end of time. A board is written in digits, with bars between the stacks and the open end of each
 * stack last, next to a string of bulb signs. begin opens the game and returns tap and shown,
 * which act on the board and read it back in that notation.
 */
import { expect, test } from 'vitest';
import { enter, revive, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { kindsIn } from '../common/runs/runs';
import bundle from './bundle';
import LightBulbGameRootLogic from './LightBulbGameRootLogic';
import { bulbStage } from './level';

function nextStage(board: string, bulbs: string): LightBulbGameRootLogic {
  // An empty string spreads to no digits, so '12|21||' ends with two empty stacks.
  const stacks = board.split('|').map((stack) => [...stack].map(Number));
  return withStage(LightBulbGameRootLogic, () =>
    bulbStage({ stacks, bulbs, capacity: 4, spares: 1, seconds: 60, solution: [] }, 2),
  );
}
function begin(board: string, bulbs: string) {
  const told = startedWith(bundle, 'lightBulb', 'bundleLightBulb');
  enter(GameTypeDef.LightBulb);
  const root = nextStage(board, bulbs);
  const logic = root.levelLogic!;
  // The touches come first and the clock runs after them, so tap(0, 1) is a choice and its target
  // without a pause, then 1.5 seconds for the motion.
  const tap = (...holders: number[]) => {
    for (const i of holders) touch(logic.holders[i]);
    stage.run(1.5);
  };
  return {
    root,
    logic,
    told,
    tap,
    shown: () => logic.containerLogicArr.map(({ itemRoot }) => kindsIn(itemRoot).join('')).join('|'),
  };
}

test.each([
  ['as much of a run moves as fits', '2111|11|3', '..o', '21|1111|3', 1],
  ['another type sends it back', '21|2|3', '..o', '21|2|3', 0],
  ['so does a full case', '21|2221|3', '..o', '21|2221|3', 0],
])('%s', (_, board, bulbs, after, steps) => {
  // In the first row a run of three 1s meets two free places, so two move and one stays. The case
  // is then full but carries no bulb, so it isn't finished.
  const { tap, shown, logic } = begin(board, bulbs);
  tap(0, 1);
  expect([shown(), logic.stepQueue.length, logic.containerLogicArr[1].isFinish]).toEqual([after, steps, false]);
});

// The undo has to take back the picked-up 3 as well as the move before it: 2|1111|3 becomes
// 21|111|3 again and tempNode ends empty.
test('a lit case keeps its batteries until an undo opens it, also with a run pulled out', () => {
  const { root, logic, told, tap, shown } = begin('21|111|3', '.oo');
  root.onClickBack();
  tap(0, 1);
  tap(1);
  expect([logic.containerLogicArr[1].isFinish, logic.curSelectIndex]).toEqual([true, -1]);
  tap(2);
  root.onClickBack();
  expect([shown(), logic.containerLogicArr[1].isFinish, logic.tempNode.children.length]).toEqual([
    '21|111|3',
    false,
    0,
  ]);
  expect(told).toEqual(['不能再撤回了', '点亮灯泡撤回']);
});

test('once no battery leads on, a word says what helps', () => {
  const { root, tap } = begin('21|12|3', 'oo.');
  const word = () => root.levelLogic!.node.child('remark')?.first(Label)?.text;
  tap(0, 1);
  expect(word()).toBe('再挪也没用了，用“加一格”吧');
  root.onClickAddContainer();
  tap(0, 3);
  expect(word()).toBeUndefined();
  // It is sold once a level, so there is no place for another one.
  const second = nextStage('21|12|3', 'oo.');
  expect(second.levelLogic!.node.find('board/spare')!.active).toBe(false);
  for (const i of [0, 1]) touch(root.levelLogic!.holders[i]);
  stage.run(1);
  expect(word()).toBe('再挪也没用了，撤回几步吧');
});

// A matching top with too little room gets no word either: 311 can take just one of the three 1s
// of 2111.
test.each([
  ['21|1|3', '点一下'],
  ['21|12|3', undefined],
  ['21|1111|3', undefined],
  ['2111|311', undefined],
])('%s: who drags batteries to the second case is told %s', (board, word) => {
  const [from, to] = begin(board, 'oo.').logic.holders;
  touch(from, { x: 0, y: 0 }, from.toLocal(to.worldPlace));
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('the word for who drags a battery down stands below the case above', () => {
  const [above, , , below] = begin('12|21||', 'oo..').logic.holders;
  touch(above, { x: 0, y: 0 }, above.toLocal(below.worldPlace));
  stage.run(0.6);
  const words = LevelRoot.inst.root.child('remark')!.find('upright/words')!.worldBox();
  expect(words.y + words.height).toBeLessThan(above.child('case')!.worldBox().y);
});

test('the one extra case survives an undo, and time can be bought back', () => {
  const { root, told, tap, shown } = begin('12|111', '.o');
  root.onClickAddContainer();
  root.onClickAddContainer();
  root.onClickBack();
  expect([shown(), told[1]]).toEqual(['12|111|', '不能再加了']);
  stage.run(60);
  expect(LevelOutcome.isDecided).toBe(true);
  revive();
  // The 2 goes to the extra case and frees the 1, which completes 1111 under the only bulb and so
  // ends the stage.
  tap(0, 2);
  tap(0, 1);
  expect(root.levelLogic).toBeUndefined();
});
