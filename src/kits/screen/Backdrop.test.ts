/*
 * Checks which parts of a painted backdrop are left out behind boards. The painter writes the name
 * of each tree that isn't hidden into the SVG, so the picture's text shows the outcome.
 */
import { beforeEach, expect, test } from 'vitest';
import { drawing } from '../../art/drawing/shapes';
import { asBoard, isHidden } from '../../art/scenery/behind';
import { node, pictureNode, Sprite, stage } from '../../engine';
import { LevelRoot, levelRoot } from '../../flow/levels/LevelRoot';
import { backdrop } from './Backdrop';

beforeEach(() => {
  stage.reset();
  stage.resize(750, 1334);
  stage.root.add(levelRoot(node('Bg')));
});

const sheet = (name: string) => drawing(name, [-200, -200, 400, 400], () => '');
const trees = { left: -150, middle: 0, right: 220 };

// The whole board spans −200 to 200, and its rim of 20 reaches the right tree at 220. The part
// spans −200 to −80, with its rim −60, and so covers only the left tree.
test.each([
  ['a board with its rim', undefined, ['left', 'middle', 'right']],
  ['the part of a picture that fills its box', [{ x: 0, y: 0, width: 120, height: 400 }], ['left']],
])('a stage leaves out what %s hides, also where that belongs to the whole level', (name, parts, hidden) => {
  const ground = backdrop((width, height) =>
    drawing(`land ${name}`, [-width / 2, -height / 2, width, height], () =>
      Object.entries(trees)
        .map(([tree, x]) => (isHidden(x, 0, 60) ? '' : tree))
        .join(' '),
    ),
  );
  const board = pictureNode('board', asBoard(sheet(`sheet ${name}`), parts));
  LevelRoot.inst.root.add(node('level', {}, [node('levelRoot', {}, [node('stage', {}, [ground])]), board]));
  // Boards count only from the backdrop's start; onLoad paints without regard to them.
  stage.run(0.1);
  const seen = ground.get(Sprite)!.picture!.svg();
  expect(Object.keys(trees).filter((tree) => !seen.includes(tree))).toEqual(hidden);
});
