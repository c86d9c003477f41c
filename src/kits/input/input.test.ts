import { beforeEach, expect, test } from 'vitest';
import { component, node, stage } from '../../engine';
import { PolygonCollider } from '../../engine/overlaps';
import { ClickCtrl, ClickTouchType } from './ClickCtrl';
import { DoubleTouch, PinchScaleType } from './DoubleTouch';
import { DragCtrl, DragDirection } from './DragCtrl';
import { RubCtrl } from './RubCtrl';

const square = [
  { x: -50, y: -50 },
  { x: 50, y: -50 },
  { x: 50, y: 50 },
  { x: -50, y: 50 },
];
const piece = (...pieces: Parameters<typeof node>[2] & object) => {
  const made = node('piece', { x: 300, y: 300, size: [200, 200] }, [
    component(PolygonCollider, { points: square }),
    ...pieces,
  ]);
  stage.root.add(made);
  return made;
};
beforeEach(() => stage.reset());

test('a piece follows one finger along its axis and goes back', () => {
  const made = piece(component(DragCtrl, { dragDirection: DragDirection.水平 }));
  const finger = stage.finger().down(300, 300);
  stage.step();
  finger.move(340, 350);
  stage.step();
  expect([made.x, made.y]).toEqual([340, 300]);
  stage.finger(1).down(10, 10);
  finger.move(400, 300);
  stage.step();
  expect(made.x).toBe(340);
  made.get(DragCtrl)!.onReset();
  expect(made.x).toBe(300);
});

test.each([
  [ClickTouchType.抬起, true, 0],
  [ClickTouchType.抬起, false, 1],
  [ClickTouchType.按下, true, 1],
  [ClickTouchType.同时, false, 2],
])('click of type %s, checked at release: %s', (touchType, isCheckTouchEndPolygon, clicks) => {
  let heard = 0;
  piece(component(ClickCtrl, { touchType, isCheckTouchEndPolygon, clickEvents: [() => heard++] }));
  stage.finger().down(300, 300).move(380, 300).up();
  stage.step();
  expect(heard).toBe(clicks);
  stage.finger().down(380, 300).up();
  stage.step();
  expect(heard).toBe(clicks);
});

test('two fingers only enlarge where only that is allowed', () => {
  const made = piece(component(DoubleTouch, { scaleType: PinchScaleType.放大 }));
  const [a, b] = [stage.finger(0).down(280, 300), stage.finger(1).down(320, 300)];
  stage.step();
  for (const [x, scale] of [
    [320, 1],
    [360, 2],
    [300, 2],
  ]) {
    b.move(x, 300);
    stage.step();
    expect(made.scale).toBeCloseTo(scale);
  }
  a.up();
  b.up();
  stage.step();
  expect(made.get(DoubleTouch)!.originalTouchDistance).toBe(-1);
});

test('rubbing counts moves away from the start and ends with the step that passes the bound', () => {
  const made = piece(component(RubCtrl, { rubOpacity: 51 }));
  const rub = made.get(RubCtrl)!;
  const finger = stage.finger().down(300, 300);
  stage.step();
  for (const x of [304, 320, 330, 320, 330, 320]) {
    finger.move(x, 300);
    stage.step();
  }
  expect([made.opacity, rub.finishAction]).toEqual([0, false]);
  finger.move(330, 300);
  stage.step();
  expect(rub.finishAction).toBe(true);
});
