/*
 * Checks the hints that answer a touch: a piece that briefly shows its move, and words laid over a
 * piece or a holder. Simulated time runs between touches, because the hints come and go with
 * delay.
 */
import { beforeEach, expect, test } from 'vitest';
import { touch } from '../../../tests/inGame';
import { component, Label, node, stage } from '../../engine';
import { BodyCircle, RigidBody } from '../../engine/physics';
import { LevelRoot, levelRoot } from '../../flow/levels/LevelRoot';
import { nudge, sayTapSends, sayWish } from './nudge';

beforeEach(() => stage.reset());

test.each([
  ['a plain piece', []],
  ['a body at rest', [component(RigidBody, { type: 'kinematic' }), component(BodyCircle)]],
])(
  '%s is seen to begin its move and comes back, also when it is tapped again on its way, and never leaves its place',
  (_, pieces) => {
    const piece = node('piece', { x: 300, y: 300 }, pieces);
    stage.root.add(piece);
    nudge(piece, { x: 20 });
    stage.run(0.1);
    expect(piece.behind!.x).toBeGreaterThan(10);
    // Comes while the first nudge is under way and replaces it: the sideways offset must be back
    // at 0, not added to the turn.
    nudge(piece, { angle: 20 });
    stage.run(0.1);
    // A precision of -1 accepts anything less than 5 away, so the angle may lie between 15 and 25.
    expect(piece.behind).toEqual({ x: 0, y: 0, angle: expect.closeTo(20, -1) });
    // The move lives in `behind` alone; the piece's own place and angle stay as they were.
    expect([piece.x, piece.angle]).toEqual([300, 0]);
    stage.run(0.5);
    expect(piece.behind).toBeUndefined();
  },
);

test('a word over the piece names the move, unless another touch comes first, and goes with the next one or by itself', () => {
  stage.root.add(levelRoot(node('Bg')));
  const { root } = LevelRoot.inst;
  const piece = node('piece', { size: [80, 80] });
  root.add(node('level', {}, [piece]));
  let taps = 0;
  // Only odd taps ask for the word, so an even one shows what a touch does to a word that is
  // waiting or already there.
  piece.on('end', () => ++taps % 2 && sayWish(piece, '双击'), piece);
  const { x, y } = piece.worldPlace;
  const word = () => root.child('remark')?.first(Label)?.text;
  const wordAfter = (...pauses: number[]) => {
    for (const pause of pauses) {
      stage.finger().down(x, y).up();
      stage.run(pause);
    }
    return word();
  };
  // Tap 2 follows tap 1 after 0.2 seconds, before the word is out, and none appears. Tap 3 is left
  // alone and brings it; tap 4 takes it away.
  expect([wordAfter(0.2, 0.6), wordAfter(0.6), wordAfter(0.6)]).toEqual([undefined, '双击', undefined]);
  // The level's plaque lies over a piece at the screen's upper edge.
  piece.worldPlace = { x, y: stage.top - 200 };
  sayWish(piece, '拖一拖');
  stage.run(0.6);
  expect(stage.top - root.child('remark')!.first(Label)!.node.worldPlace.y).toBeGreaterThan(170);
  // No finger comes down here, so the word has to go by itself.
  stage.run(2);
  expect(word()).toBeUndefined();
});

test.each([40, 300])('who drags to a holder of height %i reads on it that a tap sends there', (height) => {
  stage.root.add(levelRoot(node('Bg')));
  const { root } = LevelRoot.inst;
  const holder = node('holder', { y: -100, size: [120, height] });
  const ground = node('ground', { size: [700, 700] }, [holder]);
  root.add(ground);
  ground.on('end', (event) => sayTapSends(event, [holder]), ground);
  touch(ground, { x: -200, y: 0 }, holder);
  stage.run(0.6);
  const { worldPlace } = root.child('remark')!.first(Label)!.node;
  // The word must lie inside the holder, at its middle or higher, whether that is lower than a
  // line of text needs or far taller.
  expect([holder.holds(worldPlace), worldPlace.y >= holder.worldPlace.y]).toEqual([true, true]);
});
