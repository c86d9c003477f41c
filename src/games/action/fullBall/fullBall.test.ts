import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../flow/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { fullBallRoot, fullBallStage } from './level';
import { type Drop, keyX, keyY } from './things';

const hold = (seconds: number, x = 0) => ({ tap: [x, keyY] as const, for: seconds });

test.each<[string, Drop[], Solution, boolean | undefined]>([
  ['all inside', [['round', 50, 4]], [hold(1)], true],
  ['too many', [['round', 70, 16]], [hold(4)], false],
  [
    'a key that is not empty starts no wait',
    [
      ['round', 50, 2],
      ['block', 40, 2],
    ],
    [hold(1, keyX(0, 2))],
    undefined,
  ],
  [
    'letting go beside the key stops the pour',
    [['round', 50, 8]],
    [
      {
        drag: [
          [0, keyY],
          [300, keyY],
        ],
        for: 0.2,
      },
    ],
    undefined,
  ],
])('%s', (_, drops, solution, win) => {
  const level = () => fullBallStage({ container: 'mug', drops }, 2);
  expect(
    tryLevel({ kind: GameTypeDef.FullBall, folder: 'ball', root: fullBallRoot, level, solution, seconds: 6 }).win,
  ).toBe(win);
});
