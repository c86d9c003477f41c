/*
 * Checks the touch tests, the press key, the floating tips and component removal on a stage that
 * is reset before each test. Time passes only when a test moves it: the stage's own steps carry
 * touches and scaling, while tips follow TimeSystem and need its updates.
 */
import { beforeEach, expect, test } from 'vitest';
import { packages } from '../../art/ui/packages';
import { PoolSystem } from '../../core/loading/PoolSystem';
import { TimeSystem } from '../../core/services/TimeSystem';
import { component, Figure, Graphics, Label, Mask, node, PolygonCollider, stage } from '../../engine';
import { addPackage, root } from '../../gui';
import { CommonUtil } from './CommonUtil';
import { UtilsSystem } from './UtilsSystem';

beforeEach(() => stage.reset());

test('a point on the edge lies outside for one test and inside for the other; a collider decides for both', () => {
  const box = node('box', { x: 100, y: 100, size: [40, 40] });
  const kite = node('kite', { x: 200, y: 100, size: [40, 40] }, [
    component(PolygonCollider, {
      points: [
        [0, -20],
        [20, 0],
        [0, 20],
        [-20, 0],
      ].map(([x, y]) => ({ x, y })),
    }),
  ]);
  stage.root.add(box);
  stage.root.add(kite);
  const both = (world: { x: number; y: number }, touched = box) => [
    UtilsSystem.touchInNode(touched, world),
    CommonUtil.checkTouchNode(world, touched),
  ];
  // 120 lies exactly half the width of 40 from the centre at 100, so `<` refuses it and `<=` takes
  // it.
  expect(both({ x: 120, y: 100 })).toEqual([false, true]);
  expect(both({ x: 119, y: 100 })).toEqual([true, true]);
  // The point is 18 off the centre both ways: inside the square of 40, but outside the kite, whose
  // edge runs where both distances add up to 20.
  expect(both({ x: 218, y: 118 }, kite)).toEqual([false, false]);
  expect(UtilsSystem.checkTouchNode(kite, { x: 218, y: 118 })).toBe(true);
  box.active = false;
  expect(CommonUtil.checkTouchNode({ x: 100, y: 100 }, box)).toBe(false);
});

test('a press that drifts away is no click', () => {
  const key = node('key', { x: 100, y: 100, size: [200, 200] });
  stage.root.add(key);
  let clicks = 0;
  UtilsSystem.touchScaleNode(key, () => clicks++);
  // The click count runs on over both presses. A way of 20 is not more than `drift` and clicks; 21
  // does not, so the count stays at 1.
  const counts = [20, 21].map((way) => {
    stage
      .finger()
      .down(100, 100)
      .move(100, 100 + way)
      .up();
    stage.step();
    return clicks;
  });
  expect(counts).toEqual([1, 1]);
  stage.run(0.2);
  expect(key.scale).toBe(1);
});

test('a tip waits, climbs for a second and goes back to its pool', () => {
  addPackage('Main', packages.Main);
  const tips = () => PoolSystem.uiRoot.children.map(({ y }) => Math.round(root().height / 3 - y));
  const run = (frames: number) => {
    for (let i = 0; i < frames; i++) TimeSystem.update(1 / 60);
  };
  // Both tips join the pool's layer at once, but this one starts only after a second. After 30
  // frames the other has climbed 200 * 0.5 = 100.
  UtilsSystem.showTip('再试一次', 0, 1);
  UtilsSystem.showPokerTip({}, 28);
  run(30);
  expect(tips()).toEqual([0, 100]);
  run(59);
  expect(tips().map((way) => Math.round(way / 10))).toEqual([10]);
  run(31);
  expect(tips()).toEqual([]);
});

test('a component that is switched off takes its companions along', () => {
  const [mask, figure] = [component(Mask), component(Figure)];
  const piece = node('piece', {}, [figure, mask, component(Graphics)]);
  CommonUtil.addOrRemoveComponent(false, figure, Mask, [Graphics, Label]);
  expect(piece.components).toEqual([figure]);
});
