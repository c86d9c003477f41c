/*
 * Plays scripted moves on one board, with the time limit set by each case, and checks which clue
 * names stand under the end node and how the level ended. The labels are read only after the stage
 * has run on for a while.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { lensWords } from '../common/lens/help';
import { roomStart } from '../common/lens/roomPlaces';
import { type MysteryLevel, mysteryLevel } from './level';
import levels from './levels.json';
import { MysterySolverGameLogic } from './MysterySolverGameLogic';

/** Its sixth clue is tiny, the last two lie under dust. */
const board = (levels as Record<number, MysteryLevel>)[66003];

// A case without `win` expects undefined: the level is still open when the script is over, as
// after two taps with a limit of 1.
test.each<[string, time: number, Solution, names: string, win?: boolean]>([
  ['the clock waits for a drag', 1, [{ tap: roomStart, times: 2 }], ''],
  ['and then runs out', 1, ['2'], '小鱼', false],
  ['clues fill the slots as they are found, once each', 60, ['2', '0', '2', '5!'], '小鱼毛线团铃铛'],
  ['dust needs a double tap', 60, ['7', '6!'], '花瓶'],
  ['a find after the end is none', 0.9, ['5!'], '', false],
])('%s', (_, time, solution, names, win) => {
  const ending = tryLevel({
    kind: GameTypeDef.MysterySolver,
    folder: 'mysterySolver',
    // Spreading comes first, so that the case's time replaces the stored one.
    level: () => mysteryLevel({ ...board, time }),
    solution,
    words: lensWords,
    seconds: 2,
  });
  stage.run(1);
  const written = stage.root.first(MysterySolverGameLogic)!.endNode.all(Label);
  expect([written.map(({ text }) => text).join(''), ending.win]).toEqual([names, win]);
});
