/*
 * Plays stage 50 through real touches and engine time, and checks walking, judging, undo and
 * reset. `tap` and `press` touch a painter or a tool key and let time run on. Each test then reads
 * the stage's order, the visible paint, the outcomes sent and the messages in `told`.
 */
import { beforeEach, expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import bundle from './bundle';
import { DyeingRootLogic } from './DyeingRootLogic';

/**
 * Collects, in order, the reasons of tools that were used and the texts of those refused.
 */
let told: (string | undefined)[];
let outcomes: boolean[];
const root = () => LevelRoot.inst.levelNode!.first(DyeingRootLogic)!;
const logic = () => root().levelLogic!;
/**
 * Ids count from 1, the array from 0. The default 1.2 seconds let a walk finish; tests that need a
 * painter under way pass less.
 */
const tap = (id: number, seconds = 1.2) => {
  touch(logic().roleNodeArr[id - 1].node);
  stage.run(seconds);
};
const press = (key: string) => {
  touch(root().btnGroup.child(key)!);
  stage.run(0.3);
};
/** The painters whose paint is seen, the lowest first. */
const painted = () =>
  logic()
    .spriteNodeArr.filter(({ node }) => node.parent!.child('band')!.active)
    .sort((a, b) => a.node.parent!.zIndex - b.node.parent!.zIndex)
    .map(({ roleId }) => roleId);

beforeEach(() => {
  told = startedWith(bundle, 'dyeing', 'bundleDyeing');
  // Four strokes and a painter too many.
  enter(GameTypeDef.Dyeing, 50);
  outcomes = [];
  App.inst.on(EventDef.LevelOutcome, ({ data }: Event<{ win: boolean }>) => void outcomes.push(data.win), {});
});

test.each([
  { order: [4, 3, 2, 1], wins: true },
  { order: [4, 3, 1, 2], wins: false },
  { order: [5, 2, 3, 4], wins: false },
])('$order is judged at its last painter', ({ order, wins }) => {
  // Two orders are right here, and one holds '4' as a string: 4, 3, 2, 1 must win all the same.
  logic().rightColorIdOrder = [
    [1, 2, 3, 4],
    ['4', 3, 2, 1],
  ];
  for (const id of order) {
    // No verdict may come before the fourth painter, not even for 5, 2, 3, 4, which is wrong from
    // its first stroke.
    expect(outcomes).toEqual([]);
    tap(id);
  }
  expect(outcomes).toEqual([wins]);
});

test('a painter walks once, and nobody starts during a walk', () => {
  tap(1, 0);
  // Steps until the input node is active, which holds taps back. Painter 2 is tapped in that time
  // and not counted; his 1.2 seconds let the walk end, so the next tap meets painter 1 when he is
  // done.
  while (!logic().inputNode.active) stage.step();
  tap(2);
  tap(1);
  expect(logic().currColorIdOrder).toEqual([1]);
});

test('a painter is never seen ahead of his walk', () => {
  const [figure] = logic().roleNodeArr[0].node.children;
  const start = figure.worldPlace;
  tap(1, 0);
  while (!logic().inputNode.active) stage.step();
  const ways = Array.from({ length: 30 }, () => {
    stage.step();
    return Math.hypot(figure.worldPlace.x - start.x, figure.worldPlace.y - start.y);
  });
  // Without this, a figure that never moved would pass the comparison below.
  expect(ways.at(-1)).toBeGreaterThan(300);
  // Equal to its sorted copy means that the distance from the start never shrinks.
  expect(ways).toEqual([...ways].sort((a, b) => a - b));
});

test('who is tapped a third of a second after the last one walks too', () => {
  for (const id of [1, 2, 3]) tap(id, 0.33);
  stage.run(1);
  expect(logic().currColorIdOrder).toEqual([1, 2, 3]);
});

test('one who arrives after the verdict leaves the stage closed', () => {
  // With a single stroke in the right order, painter 1 already brings the verdict while painter 2
  // is still on his way.
  logic().rightColorIdOrder = [[3]];
  tap(1, 0.1);
  tap(2, 1.1);
  expect(outcomes).toEqual([false]);
  expect(logic().inputNode.active).toBe(true);
});

test('undo stops a walk, takes its paint away, and is refused with nothing to undo', () => {
  const { node } = logic().roleNodeArr[0];
  const home = [node.x, node.y];
  tap(1, 0.6);
  expect(painted()).toEqual([1]);
  press('撤回');
  // Gives a walk that was not really stopped the time to show itself in the place or the order.
  stage.run(1);
  press('撤回');
  expect([[node.x, node.y], painted(), logic().currColorIdOrder]).toEqual([home, [], []]);
  expect(told).toEqual(['脑洞染色撤回', '无法再撤回了']);
  tap(1);
  expect(logic().currColorIdOrder).toEqual([1]);
});

test('two who set off together are taken back by one undo', () => {
  tap(1, 0.1);
  tap(2);
  // Neither had left when the other was tapped, so both snapshots are equal and only one is kept.
  expect(painted()).toEqual([1, 2]);
  press('撤回');
  press('撤回');
  expect(painted()).toEqual([]);
  expect(told).toEqual(['脑洞染色撤回', '无法再撤回了']);
});

test('an undo leaves those who are done as they were, and they would walk again', () => {
  const [first, second] = logic().roleNodeArr;
  // Scale and visible children tell a painter who is done from one who waits.
  const look = ({ node }: typeof first) => [node.scale, ...node.children.map(({ active }) => active)];
  const waiting = look(second);
  tap(1);
  const done = look(first);
  expect(done).not.toEqual(waiting);
  tap(2);
  press('撤回');
  expect([look(first), look(second)]).toEqual([done, waiting]);
  tap(1);
  expect(logic().currColorIdOrder).toEqual([1, 1]);
});

test('undo of a second walk puts the paint back under the later ones', () => {
  for (const id of [1, 2, 3]) tap(id);
  press('撤回');
  tap(1);
  // Painter 1's paint now lies on top; taking that walk back must put it under 2 again.
  expect(painted()).toEqual([2, 1]);
  press('撤回');
  expect(painted()).toEqual([1, 2]);
});

test('reset begins the stage anew', () => {
  tap(1);
  press('重置');
  press('撤回');
  expect([painted(), logic().currColorIdOrder]).toEqual([[], []]);
  // Entering the stage again hides the badge, so the undo after it is refused.
  expect(told).toEqual(['脑洞染色重置', '无法再撤回了']);
});
