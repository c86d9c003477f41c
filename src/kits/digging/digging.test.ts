import { expect, test } from 'vitest';
import { picture } from '../../art/drawing/svg';
import { stage } from '../../engine';
import { physics } from '../../engine/physics';
import { BSDigCtrl } from './BSDigCtrl';
import { digGround } from './digGround';

test('a swipe cuts one unbroken tunnel, and the bodies follow', () => {
  stage.reset();
  const ground = digGround({
    spr: picture('earth', 200, 400, () => ''),
    bgColor: '#000000',
    edgeColor: '#000000',
    y: 0,
  });
  stage.root.add(ground);
  ground.worldPlace = { x: 300, y: 600 };
  stage.step();
  expect(
    ground
      .get(BSDigCtrl)!
      ._rects.slice(0, 3)
      .map(({ width }) => width),
  ).toEqual([80, 80, 40]);
  const finger = stage.finger().down(300, 750);
  stage.step();
  finger.move(300, 550);
  stage.run(0.1);
  const isSolid = (x: number, y: number) => !!physics.at({ x, y });
  expect([isSolid(305, 745), isSolid(340, 650), isSolid(360, 650), isSolid(305, 490)]).toEqual([
    false,
    false,
    true,
    true,
  ]);
});
