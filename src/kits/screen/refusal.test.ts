/*
 * Checks how long a remark stands and which touches end it. The first test taps twice and compares
 * the remark nodes; the second counts frames until the node is gone. Both look it up by its name,
 * `remark`.
 */
import { expect, test } from 'vitest';
import { Label, node, type Point, stage } from '../../engine';
import { LevelRoot, levelRoot } from '../../flow/levels/LevelRoot';
import { refuseAt, sayAt, sayUntilTouch } from './refusal';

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
  // The field answers every tap, so a second half that leaves the remark must also be kept from
  // saying the new words. That is why they change between the taps.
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

const line = '从外面下刀，切穿才算';
// A remark takes 0.16 to grow and 0.2 to fade. Between them a cross stands 0.5 and words at least
// 1.4, hence 0.86 and 1.76. A touch at 2 is past that minimum, so only the fade follows: 2.2.
test.each<[string, words: string | undefined, wait: number, way: number[], seconds: number]>([
  ['words stand until they can have been read', line, 9, [], 2.46],
  ['no shorter than others', '点一下', 9, [], 1.76],
  ['a cross alone is quickly seen', undefined, 9, [], 0.86],
  ['an early touch waits for them', line, 0.6, [600], 1.76],
  ['a later one takes them away', line, 2, [600], 2.2],
  ['the second half of a double tap leaves them', line, 0.1, [310], 2.46],
  ['a stroke from there is the next move', line, 0.1, [310, 400], 1.76],
])('%s', (_, words, wait, way, seconds) => {
  stage.reset();
  const field = node('field');
  stage.root.add(field);
  const finger = stage.finger().down(300, 300).up();
  stage.step();
  if (words) sayAt(field, { x: 300, y: 300 }, words);
  else refuseAt(field, { x: 300, y: 300 });
  let steps = 0;
  for (; field.child('remark'); steps++) {
    // The first x puts the finger down, further ones move it within the same frame. A wait of 9
    // outlasts every remark, so no touch comes.
    if (steps === Math.round(60 * wait)) for (const [i, x] of way.entries()) finger[i ? 'move' : 'down'](x, 300);
    stage.step();
  }
  expect(steps / 60).toBeCloseTo(seconds, 1);
});
