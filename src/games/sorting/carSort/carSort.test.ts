/*
 * Plays the car game through touches and tool clicks on a stepped stage and compares the lanes
 * afterwards. A board is written as text, one part for each lane from the closed end up, and
 * `shown` writes the current lanes in the same way. Since `nextStage` adds one locked lane,
 * results have one more part than the board given. `begin` must come first, as it starts the
 * bundle and enters the game before a stage is built.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { notYet } from '../../../kits/input/notYet';
import { kindsIn } from '../common/runs/runs';
import bundle from './bundle';
import CarSortGameRootLogic from './CarSortGameRootLogic';
import { carStage } from './level';

/** A locked lane lies to the right of those given. */
function nextStage(board: string): CarSortGameRootLogic {
  // "21|12" becomes [[2, 1], [1, 2]], and an empty part becomes an empty lane.
  const stacks = board.split('|').map((stack) => [...stack].map(Number));
  return withStage(CarSortGameRootLogic, () =>
    carStage({ stacks, capacity: 4, spares: 1, seconds: 60, solution: [] }, 2),
  );
}
function begin(board: string) {
  const told = startedWith(bundle, 'carSort', 'bundleCarSort');
  enter(GameTypeDef.CarSort);
  const root = nextStage(board);
  const logic = root.levelLogic!;
  const tap = (...lanes: number[]) => {
    for (const i of lanes) touch(logic.holders[i]);
  };
  return { root, logic, told, tap, shown: () => logic.columns.map((column) => kindsIn(column).join('')).join('|') };
}

// The rows cover three refusals: 3 + 2 cars exceed the capacity of 4, a 1 would stop behind a 2,
// and lane 2 is the locked one.
test.each([
  ['111|11', 1, '超出限制数量'],
  ['21|12', 1, '不同种类不能放一起'],
  ['21|12', 2, '此处不可移动车辆'],
])('%s to lane %i is refused', (board, lane, tip) => {
  const { logic, tap, shown } = begin(board);
  tap(0, lane);
  stage.run(1);
  expect([shown(), logic.node.child('tipLabel')!.first(Label)!.text, logic.isMoving]).toEqual([
    `${board}|`,
    tip,
    false,
  ]);
  // The words can still be read.
  expect(logic.node.child('tipLabel')!.scale).toBeGreaterThan(1);
});

// Only the first row drags along a move that the rules allow, so only there is the player told to
// tap instead. The others fail by kind, by room and by the lock.
test.each([
  ['21|1|', 1, '点一下'],
  ['21|12|', 1, undefined],
  ['111|11|', 1, undefined],
  ['21|12|', 3, undefined],
])('%s: who drags to lane %i is told %s', (board, lane, word) => {
  const { logic } = begin(board);
  const [from, to] = [0, lane].map((i) => logic.holders[i]);
  touch(from, { x: 0, y: 0 }, from.toLocal(to.worldPlace));
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('an undo that is bought during a move brings back the cars that drove out', () => {
  const { root, logic, tap, shown } = begin('211|11');
  tap(0, 1);
  stage.run(4);
  expect(shown()).toBe('2||');
  tap(0, 1);
  // This click falls while the 2 is still driving. Both clicks must count in the end: one returns
  // the 2 to its lane, the other brings back the four 1s that had left.
  root.clickBack();
  stage.run(3);
  root.clickBack();
  stage.run(2);
  expect([shown(), root.isCanBack, logic.tempNode.children.length]).toEqual(['211|11|', false, 0]);
});

test('a jam says what helps, again at each vain try, and not once a lane is free', () => {
  const { root, tap } = begin('211|121|21');
  const word = () => root.levelLogic!.node.child('remark')?.first(Label)?.text;
  tap(0, 1);
  stage.run(0.5);
  expect(word()).toBeUndefined();
  // This move fills lane 1 to 1211 and leaves 211 and 2 beside it. The 11 finds no room and the 2
  // no partner, so nothing can move any more. Before it, the single 1 in lane 2 still had a place
  // to go, hence no remark.
  tap(2, 1);
  stage.run(1);
  expect(word()).toBe('再挪也没用了，用“加车道”吧');
  stage.run(3);
  tap(0, 1);
  stage.run(0.5);
  expect(word()).toBe('再挪也没用了，用“加车道”吧');
  stage.run(3);
  root.clickAddRoad();
  tap(0, 1);
  stage.run(0.5);
  expect(word()).toBeUndefined();
  // They are sold once a level.
  nextStage('21|12');
  // The tops 1 and 2 do not match, so this board is stuck from the start. With the lane already
  // sold in the stage before, the remark names undo instead.
  for (const i of [0, 1]) touch(root.levelLogic!.holders[i]);
  stage.run(0.5);
  expect(word()).toBe('再挪也没用了，撤回几步吧');
});

test('buying time with the last cars lifted wins nothing; the lane is sold once, and lowers them', () => {
  const { root, told, tap, shown } = begin('11|');
  tap(0);
  root.clickAddTime();
  root.clickAddRoad();
  root.clickAddRoad();
  stage.run(1);
  expect(shown()).toBe('11||');
  // This works only if the purchase has lowered the cars: the first tap then lifts them again and
  // the second sends them to the new lane.
  tap(0, 2);
  stage.run(3);
  expect([shown(), !!root.levelLogic, told.at(-1)]).toEqual(['||11', true, '无法再添加了']);
});

test('a tap that comes too early is answered and starts nothing; the next one counts, however soon it follows', () => {
  const { logic, tap, shown } = begin('211|11||3');
  const sign = () => LevelRoot.inst.root.child('notYet');
  tap(0, 1);
  expect(sign()).toBeUndefined();
  // Lane 3 is tapped before each step of the move. None of these taps may lift its car, or the
  // `tap(3, 2)` that follows would not carry it to lane 2.
  while (logic.isMoving) {
    tap(3);
    expect(sign()!.opacity).toBeGreaterThan(0);
    stage.step();
  }
  tap(3, 2);
  stage.run(3);
  expect(shown()).toBe('2||3||');
  // The keys that are held back too lie at the screen's upper edge.
  notYet({ x: stage.right - 60, y: stage.top - 70 });
  // A sign asked for 70 below the upper edge must still lie wholly within the screen.
  expect(sign()!.worldPlace.y + sign()!.height / 2).toBeLessThan(stage.top);
});
