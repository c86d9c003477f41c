/*
 * Plays scripted finger moves on the maker's boards and checks whether the level is won. Many
 * cases take a board's own solution and drop, reverse or replace some of its moves, so they depend
 * on the order of the moves in the maker. The last test looks at the level that is left after
 * play, for the words told to the player.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { tipLength } from './art';
import { chargeLevel } from './level';
import { make } from './maker';

/**
 * Number keys come out in rising order, so level 1 is at index 0.
 */
const boards = Object.values(make());
const drag = (...way: Spot[]): Move => ({ drag: way });
/**
 * A drag that takes next to no time, for going straight to a point with no way round.
 */
const jump = (...way: Spot[]): Move => ({ drag: way, for: 0.01 });
const answer = (level: number) => boards[level - 1].solution!;
/** The head is first laid down so far above the middle of its cable's end. */
const onTip = (above: number): Solution => {
  // The bare end's middle is at y -120. Head and bare end each reach `tipLength` from their
  // middles, so they touch while `above` is less than twice that: 4 less joins them, 4 more leaves
  // a gap.
  const rest: Spot = [0, above - 120];
  return [drag([-240, 380], [-290, 60], rest), drag(rest, [-40, 50], [-40, 140]), ...answer(9).slice(1)];
};

/**
 * A level that isn't won gives `undefined`, not false, as this game can't be lost. In the reversed
 * second board, both phones go into a dead strip and charge when its plug comes last; a phone
 * pulled out before that is no longer on the strip's list and stays empty.
 */
const cases: [name: string, level: number, Solution, win: true | undefined][] = [
  ['one phone of two', 1, answer(1).slice(1), undefined],
  ['a strip without power', 2, answer(2).slice(1), undefined],
  ['power that comes last', 2, [...answer(2)].reverse(), true],
  [
    'a phone pulled out before power comes',
    2,
    [...answer(2).slice(1), drag([52, 120], [52, -60]), answer(2)[0]],
    undefined,
  ],
  ["a strip's plug stays in", 2, [answer(2)[0], drag([-200, 370], [100, 370]), ...answer(2).slice(1)], true],
  ['a wide plug in the middle', 3, [jump([0, -120], [52, 260]), ...answer(3).slice(1)], undefined],
  ['the picture still hangs', 4, answer(4).slice(1), undefined],
  [
    'a charging phone holds the strip',
    5,
    [jump([0, -120], [10, 170]), drag([52, 115], [250, 115]), ...answer(5).slice(1)],
    undefined,
  ],
  ['the strip let go just short of its end', 5, [drag([-5, 170], [190, 170]), ...answer(5).slice(1)], true],
  ['the strip let go less than half out', 5, [drag([-5, 170], [90, 170]), ...answer(5).slice(1)], undefined],
  ['the adapter first', 6, answer(6).slice(1), undefined],
  ['the adapter last', 6, answer(6).slice(1).reverse(), undefined],
  ['slow taps', 6, [{ tap: [-170, -120] }, { tap: [-170, -120] }, ...answer(6).slice(1)], undefined],
  ['heads without cables', 7, [jump([240, 130], [52, 350]), jump([-240, 130], [-52, 350])], undefined],
  [
    'a small plug goes between two big ones, also a little off the middle',
    9,
    [...answer(9).slice(1, 3), drag([-240, 380], [-290, 60], [0, -120], [-30, 0], [-30, 140]), ...answer(9).slice(3)],
    true,
  ],
  ["a head that touches the cable's tip joins it", 9, onTip(2 * tipLength - 4), true],
  ['a head that lies just above the tip stays loose', 9, onTip(2 * tipLength + 4), undefined],
  [
    'a loose head that was let go under a key is taken again',
    7,
    [
      drag([240, 130], [340, -100], [320, -620]),
      drag([320, -500], [340, -300], [-170, -120], [-52, 200], [-52, 350]),
      answer(7)[1],
    ],
    true,
  ],
  [
    'a picture that was let go under a key is taken again',
    4,
    [drag([160, 290], [160, 650]), drag([160, 470], [-100, 400]), ...answer(4).slice(1)],
    true,
  ],
];

const play = (level: number, solution: Solution) =>
  tryLevel({
    kind: GameTypeDef.ReasonedCharge,
    folder: 'lifeJieMi',
    // Called for each play, so that every case starts with new nodes and not with those that an
    // earlier case moved.
    level: () => chargeLevel(boards[level - 1], level),
    solution,
    seconds: 0.5,
  }).win;

test.each(cases)('%s', (_, level, solution, win) => {
  expect(play(level, solution)).toBe(win);
});

test('a plug that is moved to the next hole says that it has to be pulled off farther first', () => {
  // The holes are 104 apart, from -144 to -40, too near for one drag. Whether the level is won
  // doesn't matter here; the remark is read from the level node afterwards.
  play(9, [answer(9)[1], drag([-144, 140], [-40, 140])]);
  expect(LevelRoot.inst.levelNode!.child('remark')?.first(Label)?.text).toBe('先拔远一点');
});
