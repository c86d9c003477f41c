/*
 * Presses one piece in several ways through simulated fingers and reads the remark that follows
 * under the level's root. The cases share one stage, so each starts from what the last one left.
 */
import { expect, test } from 'vitest';
import { component, Label, node, type Point, stage } from '../../engine';
import { LevelRoot, levelRoot } from '../../flow/levels/LevelRoot';
import { TapWish } from './TapWish';

test('a piece tells its wish to a tap, however it trembles, and to nothing else', () => {
  stage.reset();
  stage.root.add(levelRoot(node('Bg')));
  const { root } = LevelRoot.inst;
  let isOpen = true;
  const piece = node('piece', { size: [200, 200] }, [component(TapWish, { wish: '滑一滑', isOpen: () => isOpen })]);
  root.add(node('level', {}, [piece]));
  const { x, y } = piece.worldPlace;
  const wordAfter = (...way: Point[]) => {
    const finger = stage.finger().down(x, y);
    for (const by of way) {
      finger.move(x + by.x, y + by.y);
      stage.step();
    }
    finger.up();
    stage.run(0.6);
    return root.child('remark')?.first(Label)?.text;
  };
  // A trembling of 8 units still counts as a tap; 60 units out and back does not, though the
  // finger ends where it began.
  const [near, far, back] = [8, 60, 0].map((by) => ({ x: by, y: 0 }));
  expect([wordAfter(near), wordAfter(far, back)]).toEqual(['滑一滑', undefined]);
  // Lands 300 units from the middle of a piece that reaches only 100, and stays down while the
  // piece is tapped.
  const other = stage.finger(1).down(x + 300, y);
  expect(wordAfter()).toBeUndefined();
  other.up();
  isOpen = false;
  expect(wordAfter()).toBeUndefined();
});
