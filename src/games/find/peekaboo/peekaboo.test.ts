/*
 * Plays whole levels through `tryLevel` and checks how they end. Moves are either words such as
 * "1", which `peekabooWords` turns into the right taps and drag, or raw taps and drags that put a
 * hider somewhere wrong or in an unusual way. Most tests use the first board, with the places
 * taken from `startOf` and `answerOf`, so they follow the layout if it changes. The last two also
 * depend on what `play` leaves behind on the stage, or on coordinates fixed for one board.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { CountDown } from '../../../flow/rules/CountDown';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution } from '../../../kits/replay/solution';
import { answerOf, type PeekabooLevel, startOf } from './board';
import { peekabooLevel, peekabooWords } from './level';
import levels from './levels.json';

/**
 * Eight seconds on the clock, against the 14 that `play` allows by default, leave room for time to
 * run out and the seeker to finish.
 */
const boardOf = (number: number) => ({ ...(levels as Record<number, PeekabooLevel>)[number], time: 8 });
const board = boardOf(49001);
const start = startOf(0, 3);
const tap: Move = { tap: [start.x, start.y] };
const shakyTap: Move = {
  drag: [
    [start.x, start.y],
    [start.x + 6, start.y - 4],
  ],
  for: 0.1,
};
/**
 * Always picks up hider 0; the argument only chooses whose shadow it is taken to.
 */
const dragTo = (hider: number): Move => {
  const { x, y } = answerOf(board, board.hiders[hider]);
  return {
    drag: [
      [start.x, start.y],
      [x, start.y],
      [x, y],
    ],
    for: 0.6,
  };
};
const { x, y } = answerOf(board, board.hiders[0]);
const tapInPlace: Move = { tap: [x, y] };
const play = (solution: Solution, played = board, seconds = 14) =>
  tryLevel({
    kind: GameTypeDef.Peekaboo,
    folder: 'peekaboo',
    level: () => peekabooLevel(played),
    words: peekabooWords,
    solution,
    seconds,
  });

// A win of undefined means that nothing was decided. With four poses, five taps come to the same
// as one, 5 % 4 = 1. In the case of the changed pose, the four taps in place add up to one full
// round, so hider 0 fits again at the end.
test.each<[string, Solution, boolean | undefined]>([
  ['the clock waits for the first move', [], undefined],
  ['a tap starts it', [tap], false],
  ['after the last pose comes the first', [tap, tap, tap, tap, tap, dragTo(0), '1', '2'], true],
  ['a finger that rolls a little still taps', [shakyTap, dragTo(0), '1', '2'], true],
  ['one who stays outside is found', ['0', '1'], false],
  ['the wrong pose sticks out', [dragTo(0), '1', '2'], false],
  ['another one’s shadow hides nobody', ['1', '2', tap, dragTo(2)], false],
  [
    'who changes the pose in place is out, until it fits again',
    ['0', '1', tapInPlace, '2', tapInPlace, tapInPlace, tapInPlace],
    true,
  ],
  ['nobody moves once time is up', ['1', '2', tap, { wait: 'CountDownTimeFinish' }, dragTo(0)], false],
])('%s', (_, solution, win) => {
  expect(play(solution).win).toBe(win);
});

test('the seeker comes as soon as all are in place', () => {
  const { win, seconds } = play(['0', '1', '2']);
  expect(win).toBe(true);
  expect(seconds).toBeLessThan(board.time + 2);
});

test('a clock that has run down is seen at a loss and not at a win', () => {
  // Looks the clock up anew at each call, because every `play` sets up another level.
  const isClockSeen = () => stage.root.first(CountDown)!.node.active;
  play(['0', '1', '2']);
  expect(isClockSeen()).toBe(false);
  play(['0', '1']);
  expect(isClockSeen()).toBe(true);
  // One step brings both moves: into the shadow, and out of it again.
  play(['1', '2', tap], board, 0.1);
  // The finger works in world coordinates, while both places are given in those of the level.
  const [outside, inside] = [start, { x, y }].map((place) => LevelRoot.inst.levelNode!.toWorld(place));
  stage.finger().down(outside.x, outside.y);
  stage.step();
  // Both moves are queued with no step between them, so the hider must be judged by where it ends
  // up, outside.
  stage.touches.put('move', 0, inside);
  stage.touches.put('move', 0, outside, Number.MAX_SAFE_INTEGER);
  stage.run(2);
  expect(isClockSeen()).toBe(true);
  expect(LevelOutcome.isLost).toBe(true);
});

test('the bright middle of a ring of shadows hides nobody', () => {
  // Three places close together in the middle of the frame, one for each hider, which goes there
  // in its first pose.
  const middle: Solution = [
    [-90, 103],
    [-90, 114],
    [-67, 103],
  ].map(([toX, toY], i) => {
    const from = startOf(i, 3);
    return {
      drag: [
        [from.x, from.y],
        [toX, toY],
      ],
      for: 0.6,
    };
  });
  expect(play(middle, boardOf(49044)).win).toBe(false);
});
