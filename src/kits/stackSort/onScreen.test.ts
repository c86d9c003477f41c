/*
 * Plays the game on a stage with real finger events and checks what ends up on screen. `begin`
 * builds a level and stores its logic, `tap` touches stacks, and `stage.run` lets time pass until
 * moves have ended; only then do the tests read stacks, tips, displays or outcomes. `logic` and
 * `outcomes` are shared, so a test must call `begin` before anything that reads the board.
 */
import { beforeEach, expect, test } from 'vitest';
import { explosion } from '../../art/figures/effects';
import { ball } from '../../art/things/signs';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { component, Figure, Label, node, Sprite, stage } from '../../engine';
import { LevelRoot, levelRoot } from '../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { FoodQueueGameLogic2 } from './FoodQueueGameLogic2';
import { grillFoods } from './looks/foods';
import { skewer } from './looks/holders';
import { stackBoard, stackPlaces } from './stackBoard';
import { stackGuide } from './stackGuide';

const look = { item: (kind: number) => ball(kind), pitch: 80, holder: skewer(['sky']) };
let logic: FoodQueueGameLogic2;
let outcomes: unknown[];

function begin(capacity: number, ...stacks: number[][]): void {
  // The board and the displays are built from the same places, so a display lies exactly where its
  // stack stands.
  const places = stackPlaces(stacks.length, capacity, look);
  logic = component(FoodQueueGameLogic2, { maxFoodName: capacity, isHide: true, isShowNum: true, showSf: grillFoods });
  const displays = places.spots.map((spot) =>
    node('display', spot, [
      node('picture', {}, [component(Sprite)]),
      node('burst', {}, [component(Figure, { data: explosion })]),
    ]),
  );
  stage.root.add(
    node('level', { x: 375, y: 667 }, [logic, stackBoard(stacks, look, places), node('showNode', {}, displays)]),
  );
  stage.run(0.1);
}
const tap = (...indices: number[]) => {
  for (const [i, index] of indices.entries()) {
    // No double tap.
    if (index === indices[i - 1]) stage.run(0.4);
    // Looked up anew for every tap from the level begun last. The finger goes 60 units off the
    // holder's own place.
    const { x, y } = logic.foodContainer.children[index].worldPlace;
    stage
      .finger()
      .down(x, y + 60)
      .up();
    // Far shorter than a move, so a tap that follows at once falls into the move. Tests that want
    // the result run the stage for seconds afterwards.
    stage.run(0.05);
  }
};
/**
 * Item names from the bottom up: a stack of 1, 2, 2 reads '122' and an empty one ''. Kinds of one
 * digit keep this unambiguous.
 */
const stacks = () => logic.foodLayout.children.map(({ children }) => children.map(({ name }) => name).join(''));
const tip = () => logic.tipLabel.first(Label)!.text;

beforeEach(() => {
  stage.reset();
  App.inst.clear();
  GamingData.curGameLevelConfig = { folder: 'chuanchuanSort', prefabId: 1, successTip: '' };
  LevelOutcome.open();
  // A fresh list for each test; the listener pushes into whatever list the variable holds at that
  // moment.
  outcomes = [];
  App.inst.on(EventDef.GameOver, ({ data }) => outcomes.push(data), outcomes);
});

// The capacity decides between two of these cases. A run of two 2s onto 3, 2 finds two places at
// capacity 4 and goes; at capacity 3 there is one place, and nothing moves instead of a single
// item. Where a tap on an empty stack comes first, it must not count as the start of a move.
test.each<[string, number, number[][], number[], string[], string]>([
  ['the whole top run onto its kind', 4, [[1, 2, 2], [2]], [0, 1], ['1', '222'], ''],
  [
    'a run that fills a stack exactly',
    4,
    [
      [1, 2, 2],
      [3, 2],
    ],
    [0, 1],
    ['1', '3222'],
    '',
  ],
  ['a run onto a free place', 4, [[1, 2, 2], []], [0, 1], ['1', '22'], ''],
  [
    'no run where there is no room for all',
    3,
    [
      [1, 2, 2],
      [3, 2],
    ],
    [0, 1],
    ['122', '32'],
    '超出限制数量',
  ],
  ['nothing onto another kind', 4, [[1, 2], [1]], [0, 1], ['12', '1'], '不同种类不能放一起'],
  ['nothing when the same stack is tapped again', 4, [[1, 2], [1]], [0, 0], ['12', '1'], ''],
  ['from a free place nothing, so the next tap is a first one', 4, [[], [1, 2], [2]], [0, 1, 2], ['', '1', '22'], ''],
])('moves %s', (_, capacity, board, taps, after, told) => {
  begin(capacity, ...board);
  tap(...taps);
  stage.run(5);
  expect(stacks()).toEqual(after);
  expect(tip()).toBe(told);
  expect(logic.clickInput.active).toBe(false);
});

test('taps during a move are dropped, so that a stack which it finishes is never lifted', () => {
  // The first pair of taps sends a 2 onto 2, 2 and fills that stack. The second pair comes while
  // the item is still on its way; if it counted, the 2s would be lifted and sent to the empty
  // stack.
  begin(3, [1, 2], [2, 2], [1, 1], []);
  tap(0, 1);
  tap(1, 3);
  stage.run(15);
  expect(stacks()).toEqual(['1', '222', '11', '']);
  expect(logic.lastContainer).toBeUndefined();
});

test('who drags from stack to stack is told to tap where that sends the run, and then does', () => {
  // The remark is looked up under the level root, so one has to be on the stage before the drag.
  stage.root.add(levelRoot(node('Bg')));
  begin(3, [1, 2], [2], [], [2, 1]);
  const places = logic.foodContainer.children.map(({ worldPlace }) => worldPlace);
  const toldAt = (target: number) => {
    const finger = stage.finger().down(places[0].x, places[0].y + 60);
    finger.move(places[target].x, places[target].y + 60).up();
    stage.run(0.6);
    return LevelRoot.inst.root.child('remark')?.first(Label)?.text;
  };
  // Stack 3 has a 1 on top and cannot take the 2, so nothing is said; stack 1 can. One tap on it
  // then completes the move, which shows that the run of stack 0 was already lifted.
  expect(toldAt(3)).toBeUndefined();
  expect(toldAt(1)).toBe('点一下');
  tap(1);
  stage.run(5);
  expect(stacks()).toEqual(['1', '22', '', '21']);
});

test('a stack that is full of one kind becomes its display, and the last one wins', () => {
  // Both runs of 2 meet on the empty stack and fill it, 2 + 1 = 3. The 1s are still split between
  // two stacks, so there is no outcome yet.
  begin(3, [1, 2, 2], [1, 1, 2], []);
  const shown = () => logic.showNode.children.map(({ active }) => active);
  tap(0, 2);
  stage.run(5);
  tap(1, 2);
  stage.run(5);
  expect(shown()).toEqual([false, false, true]);
  expect(logic.foodContainer.children[2].active).toBe(false);
  expect(outcomes).toEqual([]);
  // This completes the 1s on stack 1. Stack 0 is left empty, so its display stays off although the
  // game is won.
  tap(0, 1);
  stage.run(5);
  expect(shown()).toEqual([false, true, true]);
  expect(outcomes).toEqual([{ result: true }]);
});

test('the guide taps the item that moves, and then where it goes', () => {
  begin(3, [1, 1, 2], [1], []);
  const guide = stackGuide(logic, ['0>2', '0>1']);
  logic.node.add(guide);
  // Children go from the bottom up, so the last one is the item on top.
  const [item] = logic.foodLayout.children[0].children.slice(-1);
  stage.step();
  expect(guide.worldPlace).toEqual(item.worldPlace);
  tap(0);
  const { x, y } = logic.foodLayout.children[2].worldPlace;
  expect(guide.worldPlace).toEqual({ x, y: y + 40 });
});

test.each<[string, number[], boolean]>([
  ['stays after a refused move', [0, 1], true],
  ['stays when the run is put down', [0, 0], true],
  ['goes when the run is sent elsewhere', [0, 3], false],
  ['goes when another run is lifted', [1], false],
])('the guide %s', (_, taps, stays) => {
  // The guide expects 0 to 2. Stack 1 refuses the 2, and a second tap on 0 puts it down, so the
  // board still fits the solution; stack 3 is empty and takes it, which does not.
  begin(3, [1, 1, 2], [1], [], []);
  const guide = stackGuide(logic, ['0>2', '0>1']);
  logic.node.add(guide);
  stage.step();
  const { worldPlace } = guide;
  tap(...taps);
  stage.run(3);
  expect(guide.valid).toBe(stays);
  if (stays) expect([guide.worldPlace, guide.opacity]).toEqual([worldPlace, 255]);
});

test('two stacks of one kind are no win, nor is a board that nobody has touched', () => {
  // After the move the stacks are 3, 3 and 1: each holds one kind, yet the 3s lie in two stacks.
  begin(4, [3, 1], [3], [], []);
  tap(0, 2);
  stage.run(5);
  expect(outcomes).toEqual([]);
  // This board is sorted from the start, but no move is made. `outcomes` still covers the first
  // half as well.
  begin(4, [1, 1], [2, 2]);
  stage.run(5);
  expect(outcomes).toEqual([]);
});
