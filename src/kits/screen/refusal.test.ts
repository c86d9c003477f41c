import { expect, test } from 'vitest';
import { Label, node, type Point, stage } from '../../engine';
import { LevelRoot, levelRoot } from '../../flow/levels/LevelRoot';
import { sayUntilTouch } from './refusal';

test.each<[string, pause: number, at: Point, isLeft: boolean]>([
  ['the second half of a double tap leaves', 0.1, { x: 306, y: 300 }, true],
  ['a later tap there takes away', 0.4, { x: 300, y: 300 }, false],
  ['a quick tap elsewhere takes away', 0.1, { x: 360, y: 300 }, false],
])('%s what answers a tap', (_, pause, at, isLeft) => {
  stage.reset();
  stage.root.add(levelRoot(node('Bg')));
  const { root } = LevelRoot.inst;
  const field = node('field', { size: [2000, 2000] });
  root.add(field);
  let words = '不行';
  field.on('start', (event) => sayUntilTouch(field, { x: 300, y: 300 }, words, event), field);
  const tap = ({ x, y }: Point) => {
    stage.finger().down(x, y).up();
    stage.step();
    return field.child('remark');
  };
  const first = tap({ x: 300, y: 300 });
  stage.run(pause);
  words = '还是不行';
  const second = tap(at);
  expect([second === first, second!.first(Label)!.text]).toEqual([isLeft, isLeft ? '不行' : '还是不行']);
});
