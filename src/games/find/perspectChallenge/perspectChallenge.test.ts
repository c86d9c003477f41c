/*
 * Plays small boards through written solutions, then checks the counter, the win and the words on
 * screen. `tryLevel` runs a board made by `perspectLevel`, and the lens is afterwards looked up
 * from the stage, so the checks see the level that was played last. Most boards derive from
 * `plain`, with an ordinary cat in the middle and a tiny one at 200, 200.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { lensWords } from '../common/lens/help';
import { PCLens } from '../common/lens/hunt/PCLens';
import { roomStart } from '../common/lens/roomPlaces';
import { type PerspectLevel, perspectLevel } from './level';

const plain: PerspectLevel = {
  room: 'living',
  theme: 0,
  title: '',
  things: [],
  decoys: [],
  targets: [
    { id: 'cat', x: 0, y: 0 },
    { id: 'cat', x: 200, y: 200, tiny: true },
  ],
};
const withDecoy = { ...plain, decoys: [{ id: 'key', x: -200, y: 0 }] };
const dragTo = (to: Spot) => ({ drag: [roomStart, to] });
const tiny: Spot = [200, 200];

// The counter shows how many are still to be found, so '( 2/2 )' means that nothing was taken. The
// first two drags pin the reach down: 60 from the cat is enough, 62 is not.
test.each<[string, PerspectLevel, Solution, string]>([
  ['a drag that ends just in reach', plain, [dragTo([0, -60])], '( 1/2 )'],
  ['a drag that ends out of reach', plain, [dragTo([0, -62])], '( 2/2 )'],
  ['a drag that only passes', plain, [dragTo([0, 300])], '( 2/2 )'],
  ['a tiny one without a tap', plain, ['1'], '( 2/2 )'],
  ['two slow taps', plain, ['1', { tap: tiny }, { tap: tiny }], '( 2/2 )'],
  ['a hail of taps counts once', plain, ['1', { tap: tiny, times: 14 }], '( 1/2 )'],
  ['what nobody looks for', withDecoy, [dragTo([-200, 0])], '( 2/2 )'],
  ['all', plain, ['1!', '0'], '( 0/2 )'],
  ['all but what nobody looks for', withDecoy, ['0', '1!'], '( 0/2 )'],
])('%s', (_, board, solution, counter) => {
  const { win } = tryLevel({
    kind: GameTypeDef.PerspectChallenge,
    folder: 'perspectChallenge',
    level: () => perspectLevel(board),
    solution,
    words: lensWords,
    seconds: 1.5,
  });
  const level = stage.root.first(PCLens)!.node;
  expect(level.child('currNum')!.get(Label)!.text).toBe(counter);
  // An unfinished game gives undefined and not false, hence the `||`.
  expect(win).toBe(counter === '( 0/2 )' || undefined);
  expect(level.child('inputNode')!.active).toBe(false);
});

const play = (solution: Solution) =>
  tryLevel({
    kind: GameTypeDef.PerspectChallenge,
    folder: 'perspectChallenge',
    level: () => perspectLevel(plain),
    solution,
    seconds: 0.1,
  });

// The tiny cat is about 42 from the lens in the first case and about 89 in the second, on either
// side of the reach.
test.each<[string, Spot, string]>([
  ['in the middle of the glass', [170, 170], '双击'],
  ['at its rim', [120, 160], '拖一拖'],
])('the tag of a tiny target %s names what helps there', (_, to, word) => {
  play([dragTo(to)]);
  expect(stage.root.first(PCLens)!.hideNode.find('target1/hint')!.first(Label)!.text).toBe(word);
});

// In the last case the ordinary cat is taken on the way, so the double tap finishes the game and
// the pull that follows gets no message.
test.each<[string, Solution, boolean]>([
  ['a third tap is one of them', [{ tap: tiny, times: 3 }], false],
  ['another touch is told to wait', [{ tap: tiny, times: 2 }, { tap: [-200, 0] }], true],
  [
    'so is who pulls the lens on at once',
    [
      { tap: tiny, times: 2 },
      { drag: [tiny, [0, 0]], at: 0.3 },
    ],
    true,
  ],
  [
    'but nobody is once all are found',
    [{ drag: [tiny, [0, 0]] }, { drag: [[0, 0], tiny] }, { tap: tiny, times: 2 }, { drag: [tiny, [0, 0]] }],
    false,
  ],
])('while the glass pulses after a double tap, %s', (_, taps, isTold) => {
  // The lens is first brought over the tiny cat, so that the taps in each case land on it.
  play([dragTo(tiny), ...taps]);
  expect(LevelRoot.inst.root.child('notYet') !== undefined).toBe(isTold);
});

test('a tap on the resting lens takes what has come under it', () => {
  // The cat starts 340 away and roams at 85 a second, so it reaches the resting lens after 4
  // seconds, just as long as the second solution waits.
  const roaming: PerspectLevel = {
    ...plain,
    targets: [{ id: 'cat', x: roomStart[0] - 340, y: roomStart[1], roams: roomStart[0] }],
  };
  const win = (solution: Solution) =>
    tryLevel({
      kind: GameTypeDef.PerspectChallenge,
      folder: 'perspectChallenge',
      level: () => perspectLevel(roaming),
      solution,
      seconds: 1,
    }).win;
  expect([win([{ tap: roomStart }]), win([{ wait: 4 }, { tap: roomStart }])]).toEqual([undefined, true]);
});

test('a window that opens over a drag leaves the lens where it is', () => {
  play([]);
  const { node, mirroNode } = stage.root.first(PCLens)!;
  const { x, y } = mirroNode.worldPlace;
  const finger = stage.finger().down(x, y);
  // Distances from the start, not steps. The last one brings the lens to y 0, over the ordinary
  // cat.
  for (const way of [100, 200, 330]) {
    finger.move(x, y + way);
    stage.step();
  }
  // Ends the touch without the finger being lifted.
  stage.touches.interrupt();
  stage.step();
  expect(mirroNode.y).toBe(0);
  expect(node.child('currNum')!.get(Label)!.text).toBe('( 1/2 )');
});
