/*
 * Digs with simulated fingers in a block of earth and asks the physics world what is still solid.
 * `earth` builds a fresh stage for each case, and `isSolid` probes the bodies rather than the
 * drawing.
 */
import { expect, test } from 'vitest';
import { picture } from '../../art/drawing/svg';
import { stage } from '../../engine';
import { physics } from '../../engine/physics';
import { BSDigCtrl } from './BSDigCtrl';
import { digGround } from './digGround';

/** Earth from 200 to 400 across and from 400 to 800 up. */
function earth(onDug?: () => void) {
  stage.reset();
  const ground = digGround({
    spr: picture('earth', 200, 400, () => ''),
    bgColor: '#000000',
    edgeColor: '#000000',
    y: 0,
    onDug,
  });
  stage.root.add(ground);
  ground.worldPlace = { x: 300, y: 600 };
  stage.step();
  return ground;
}
const isSolid = (x: number, y: number) => !!physics.at({ x, y });

test('a swipe cuts one unbroken tunnel, and the bodies follow', () => {
  const ground = earth();
  // Cells are 80 wide, so a width of 200 leaves 40 for the third.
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
  // Round brushes at 750 and 550 reach down to 700 and up to 600, so (340, 650) is open only if
  // the stretch between them was cut too.
  expect([isSolid(305, 745), isSolid(340, 650), isSolid(360, 650), isSolid(305, 490)]).toEqual([
    false,
    false,
    true,
    true,
  ]);
});

// biome-ignore format: a table
test.each<[what: string, way: [x: number, y: number][], dug: boolean[]]>([
  ['down from the air', [[300, 915], [300, 700]], [true, true, false]],
  ['down from higher up', [[300, 925], [300, 700]], [false, false, false]],
  ['close over the ground', [[220, 810], [300, 805], [380, 810]], [false, false, false]],
  ['in the air, then aslant into the ground', [[210, 900], [390, 850], [290, 600]], [false, true, false]],
  ['out of the ground and in again', [[300, 850], [300, 700], [380, 900], [380, 600]], [true, true, true]],
])('a finger from the air digs from where it meets the ground: %s', (_, [first, ...way], dug) => {
  // In the aslant case the finger crosses the surface at x 370, between (390, 850) and (290, 600).
  // Digging starts there, 70 from the first probe's column and beyond the brush's 50.
  let cuts = 0;
  earth(() => cuts++);
  const finger = stage.finger().down(...first);
  for (const spot of way) {
    stage.run(0.1);
    finger.move(...spot);
  }
  stage.run(0.1);
  expect([!isSolid(300, 790), !isSolid(290, 720), !isSolid(380, 620), cuts > 0]).toEqual([...dug, dug.includes(true)]);
});

test('a finger that rests in the air leaves the ground to another one', () => {
  earth();
  const [resting, digging] = [stage.finger(1), stage.finger(2)];
  resting.down(230, 880);
  stage.step();
  digging.down(350, 700);
  stage.step();
  // It meets the ground only now, when the other finger already leads, so it digs nothing.
  resting.move(230, 600);
  stage.run(0.1);
  expect([isSolid(350, 700), isSolid(230, 650)]).toEqual([false, true]);
});
