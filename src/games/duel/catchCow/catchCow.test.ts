/*
 * Plays small levels with timed taps and checks whether they are won, lost or still open. The
 * cases share one herd and change single fields of it, so each differs from a plain catch in one
 * respect. The last two tests also look into the level that `play` leaves on the stage.
 */
import { expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { type Herd, keyAt, throwTime } from './herd';
import { catchCowLevel } from './level';

/** One cow, which passes the loop after 1.5 s. */
const herd: Herd = {
  animal: 'cow',
  beasts: ['cow'],
  ground: 'meadow',
  direction: 1,
  slope: 0,
  waits: [0],
  times: [3],
  difficult: 0.6,
  need: 1,
  seconds: 4,
};

const play = (more: Partial<Herd>, solution: Solution, seconds = 6) =>
  tryLevel({
    kind: GameTypeDef.CatchCow,
    folder: 'catchCow',
    // Any number but 53001 leaves out the guide hand.
    level: () => catchCowLevel({ ...herd, ...more }, 2),
    solution,
    seconds,
  }).win;
/**
 * Start key and throw key share one place, so the first tap starts the round and the later ones
 * throw.
 */
const throws = (...moments: number[]): Solution => [
  { tap: keyAt },
  { wait: 0.02 },
  ...moments.map((at) => ({ tap: keyAt, at })),
];
/** The rope that leaves now lands as the cow passes. */
const now = 1.5 - throwTime;
/**
 * Both cows are near the ring together. A loop that took two would win, so the loss shows that it
 * takes one.
 */
const pair = { waits: [0, 0.1], times: [3, 3], need: 2 };

// `now` is 0.96. A throw at 0.66 lands at 1.2, so the tap at 0.96 falls into its flight and is
// lost; one at 0.32 lands at 0.86 and leaves the rope free in time.
test.each([
  ['nothing runs before the start', {}, [], undefined],
  ['a throw ahead of the cow catches it', {}, throws(now), true],
  ['a touch beside the key throws, too', {}, [{ tap: keyAt }, { wait: 0.02 }, { tap: [200, 300], at: now }], true],
  ['a throw at the cow comes too late', {}, throws(1.5), false],
  ['after a miss the rope is ready at once', {}, throws(now - throwTime - 0.1, now), true],
  ['a tap during a throw is dropped', {}, throws(now - 0.3, now), false],
  ['without difficulty every throw catches', { difficult: 0 }, throws(0.1), true],
  ['one throw catches one of two', pair, throws(now + 0.05, now + 0.2), false],
] as const)('%s', (_, more, solution, win) => {
  expect(play(more, solution)).toBe(win);
});

test('after a miss its word can be read, or goes with the next throw', () => {
  const stands = (solution: Solution, seconds: number) => {
    play({}, solution, seconds);
    return LevelRoot.inst.levelNode!.child('MissRoot')!.children[0].opacity === 255;
  };
  // The first loop lands at about 0.64 s, so its mark is already up when the second throw leaves
  // at 0.8 s.
  expect([stands(throws(0.1), 1.2), stands(throws(0.1, 0.8), 0.5)]).toEqual([true, false]);
});

test('animals stand still in a pause', () => {
  play({}, throws(), 0.5);
  // After half a second of its 3 s the cow is still on its way, so standing still can only come
  // from the pause.
  const [cow] = LevelRoot.inst.levelNode!.child('CowRoot')!.children;
  const { x } = cow;
  App.inst.dispatchEventWith(EventDef.PauseGame);
  stage.run(1);
  expect(cow.x).toBe(x);
  App.inst.dispatchEventWith(EventDef.ResumeGame);
  stage.run(0.1);
  expect(cow.x).toBeGreaterThan(x);
});
