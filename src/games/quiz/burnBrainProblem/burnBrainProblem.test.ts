/*
 * Plays levels with timed taps through tryLevel and compares the outcome: won, lost or, as
 * undefined, still open. The first group tries mistakes and badly timed taps on one story, the
 * second takes every story's right way and each wrong turn off it. The last test runs no level and
 * compares the shots' lengths with their reading times.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { readingTime } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { filmOf, shotsOf } from './film';
import { choose, storyLevel } from './level';
import { late, picnic, snack } from './stories';

/**
 * In the story late the right keys are left, right, right.
 */
const [left, right] = [choose(true), choose(false)];
const [opened, told] = [{ wait: 1.5 }, { wait: 6 }];
const rest = [told, right, told, right];

/**
 * The group starts to grow at 0.5 seconds, the first key follows at 0.7 and the second at 0.9, so
 * a tap at 1.08 meets the second while it pops in.
 */
const cases: [name: string, Solution, win: boolean | undefined][] = [
  ['a wrong first answer', [opened, right], false],
  ['a wrong last answer', [opened, left, told, right, told, left], false],
  ['two right answers of three', [opened, left, told, right], undefined],
  ['a touch on a key that still pops in', [{ ...right, at: 1.08 }], undefined],
  ['the other key right after the answer', [opened, left, right, ...rest], true],
  [
    'the other key, which was still popping in at the answer',
    [{ ...left, at: 1.08 }, { ...right, at: 1.28 }, ...rest],
    true,
  ],
];

test.each(cases)('%s', (_, solution, win) => {
  const level = () => storyLevel({ story: late }, 1);
  expect(
    tryLevel({ kind: GameTypeDef.BurnBrainProblem, folder: 'burnBrainProblem', level, solution, seconds: 25 }).win,
  ).toBe(win);
});

test.each(Object.entries({ picnic, late, snack }))('%s tells of each ending within five seconds', (_, story) => {
  const ways = story.chapters.map(({ isRightFirst = false }) => isRightFirst);
  const play = (...answers: boolean[]) =>
    tryLevel({
      kind: GameTypeDef.BurnBrainProblem,
      folder: 'burnBrainProblem',
      level: () => storyLevel({ story }, 1),
      solution: answers.flatMap((isFirst, i) => [i ? told : opened, choose(isFirst)]),
      // The banner takes the last half second.
      seconds: 4.5,
    }).win;
  // Answers rightly up to a chapter and wrongly there. For late, whose way is true, false, false,
  // the losing runs are false, then true, true, then true, false, true.
  expect(ways.map((way, i) => play(...ways.slice(0, i), !way))).toEqual([false, false, false]);
  expect(play(...ways)).toBe(true);
});

test('a shot goes on until its line is read; only a question comes round again', () => {
  const { shots } = shotsOf(late);
  const film = filmOf('late', late, shots);
  const isCut = ([name, { line }]: [string, { line: string }]) => film.motion(name)!.seconds < readingTime(line);
  // A question has one object as both from and to, while a beat gets a fresh to, so identity tells
  // them apart even if nobody moves.
  expect([...shots].filter(isCut).every(([, { from, to }]) => from === to)).toBe(true);
});
