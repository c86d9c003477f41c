/*
 * Plays small boards with scripted strokes and compares how they end. `dig` makes the strokes,
 * `one` and `two` are the boards, and the table's rows vary them with thorns, rocks or wind. A
 * separate test watches when the guiding hand leaves.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Spot } from '../../../kits/replay/solution';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { ballSeparateLevel } from './level';
import type { BallSeparateLevel } from './things';

/**
 * Digs from the cup's side upwards and reaches the pocket last, so the balls are let go only when
 * their tunnel is complete. With two numbers the tunnel slants from `to` below to `from` above.
 */
const dig = (from: number, to = from): Move => ({
  drag: [
    [to, -240],
    [to, -140],
    [from, 320],
  ],
  for: 0.3,
});
/**
 * Three balls of kind 0 at height 360, right above their cup.
 */
const one: BallSeparateLevel = { pockets: [[0, 3, 0, 360]], cups: [[0, 0]] };
/**
 * Three balls of one kind and four of another, each above its own cup.
 */
const two: BallSeparateLevel = {
  pockets: [
    [0, 3, -200, 360],
    [1, 4, 200, 360],
  ],
  cups: [
    [0, -200],
    [1, 200],
  ],
};

test.each<[string, BallSeparateLevel, Move[], boolean | undefined]>([
  ['every kind in its cup', two, [dig(-200), dig(200)], true],
  ['one cup still empty', two, [dig(-200)], undefined],
  ['past the cup into the water', one, [dig(0, 220)], false],
  ['two kinds meet', two, [dig(-200), dig(200, -200)], false],
  ['a thorn in the way', { ...one, thorns: [[0, 100]] }, [dig(0)], false],
  [
    'stone cannot be dug',
    {
      ...one,
      rocks: [
        [
          [-200, 100],
          [200, 100],
        ],
      ],
    },
    [dig(0)],
    undefined,
  ],
  ['the wind carries a straight drop away', { ...one, wind: 1 }, [dig(0)], false],
  [
    'a stroke may begin in a hollow',
    one,
    [
      {
        drag: [
          [0, 360],
          [0, -250],
        ],
      },
    ],
    true,
  ],
])('%s', (_, data, solution, win) => {
  // Built anew for each trial. A result of `undefined` means that the level was neither won nor
  // lost within the 4 seconds.
  const level = () => ballSeparateLevel(data);
  expect(tryLevel({ kind: GameTypeDef.BallSeparate, folder: 'ballSeparate', level, solution, seconds: 4 }).win).toBe(
    win,
  );
});

test('the hand stays while a finger only sweeps through the air, and leaves once it digs from there', () => {
  const level = () =>
    ballSeparateLevel({
      ...one,
      guide: [
        [0, 320],
        [0, -240],
      ],
    });
  // Looks for the hand on the stage that the trial leaves behind.
  const isShown = (...drag: Spot[]) => {
    tryLevel({ kind: GameTypeDef.BallSeparate, folder: 'ballSeparate', level, solution: [{ drag }], seconds: 0.2 });
    return !!stage.root.first(GuideHand);
  };
  // The first stroke stays above 470 and the hand remains; the second goes down to 300, into the
  // earth.
  expect([isShown([-200, 560], [200, 470]), isShown([200, 560], [200, 300])]).toEqual([true, false]);
});
