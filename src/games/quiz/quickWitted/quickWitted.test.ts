import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../flow/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Bot } from '../../../kits/replay/solution';
import { dropping } from './bot';
import { quickWittedLevel } from './level';

const play = (bot: Bot, early = false) =>
  tryLevel({
    kind: GameTypeDef.QuickWitted,
    folder: 'quickWitted',
    level: () => quickWittedLevel({ tale: 'trunk', ladders: 2, width: 140, speed: 16 }),
    solution: [...(early ? [{ tap: [0, 0], times: 3 } as const] : []), { bot: 1 }],
    bot,
    seconds: 30,
  }).win;

test.each([
  ['squarely on the tower', 0, true],
  ['with its middle still over the last one', 45, true],
  ['over the edge, so that it tips', 100, false],
  ['beside the tower', -190, false],
])('a ladder dropped %s', (_, offset, win) => expect(play(dropping(offset, 5))).toBe(win));

test('touches during the opening move drop nothing', () => expect(play(dropping(0, 5), true)).toBe(true));
