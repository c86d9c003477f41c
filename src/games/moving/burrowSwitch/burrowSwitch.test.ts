/*
 * Taps through small gardens and compares which burrows are on and whether the level is won.
 * `play` builds the level from a board, runs the solution and then reads the burrows from the
 * level that `LevelRoot` holds. A last test compares the stored levels in pairs.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { BSSwitchNodeLogic } from './BSSwitchNodeLogic';
import type { BurrowLevel } from './board';
import { burrowLevel, burrowWords } from './level';
import levels from './levels.json';

function play(board: string[], solution: Solution) {
  const { win } = tryLevel({
    kind: GameTypeDef.BurrowSwitch,
    folder: 'burrowSwitch',
    level: () => burrowLevel({ board, solution: [] }, 2),
    words: burrowWords,
    solution,
    seconds: 1,
  });
  const { children } = LevelRoot.inst.levelNode!.find('garden/mapNode')!;
  // One digit for each place in reading order; a place without a burrow stays in the row as 0.
  return { win, on: children.map((child) => Number(child.get(BSSwitchNodeLogic)!.currSwitch)).join('') };
}

const full = ['ooo', 'ooo', 'ooo'];
/**
 * One tap in the middle turns all five on, a second turns them off before the delayed check looks,
 * and a third turns them on again.
 */
const plus = ['.o.', 'ooo', '.o.'];

test.each<[string, string[], Solution, object]>([
  ['the middle flips five', full, ['[2,2]'], { on: '010111010', win: undefined }],
  ['a corner flips three, and nothing in the next line', full, ['[1,3]'], { on: '011001000' }],
  [
    'a place without a burrow neither flips nor counts',
    ['.o.', '.oo', '.o.'],
    ['[2,2]'],
    { on: '010011010', win: true },
  ],
  ['a board that is spoilt again at once is not won', plus, [{ tap: [0, -100], times: 2 }], { win: undefined }],
  ['one more tap wins it', plus, [{ tap: [0, -100], times: 3 }], { win: true }],
])('%s', (_, board, solution, end) => {
  expect(play(board, solution)).toMatchObject(end);
});

test('the second five levels have the tips of the first five, on other boards', () => {
  // Number keys come out in ascending order, so entry 5 is the partner of entry 0.
  const all = Object.values(levels as Record<number, BurrowLevel>);
  for (const [i, late] of all.slice(5).entries()) {
    expect(late.solution).toEqual(all[i].solution);
    expect(late.board).not.toEqual(all[i].board);
  }
});
