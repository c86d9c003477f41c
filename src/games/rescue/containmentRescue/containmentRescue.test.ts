/*
 * Plays small levels by script and checks how they end and which remark a touch brings up. A move
 * in short notation goes through words, which turns it into taps and drags by way of
 * containmentWords; tryLevel plays these on a level built from a map of signs. Afterwards the
 * tests read the outcome from the level that is still in LevelRoot.
 */
import { expect, test, vi } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { CRGameObject } from './CRGameObject';
import { containmentLevel, containmentWords } from './level';

// Keeps console.log quiet while the levels run.
vi.spyOn(console, 'log').mockImplementation(() => {});

/** "1,0-1,2" is one stroke, with a "!" one of a single step; "1,0|1,1" a fingertip that rolls over the border, "1,0×2" a double tap. */
function words(move: string): Solution {
  // The finger goes from 3 units before the middle between both cells to 3 beyond it. Only the
  // first cell's y is used, so both must lie in the same line.
  if (move.includes('|')) {
    const [[x, y], [toX]] = move.split('|').map((cell) => (containmentWords(cell)[0] as { tap: Spot }).tap);
    return [{ drag: [-3, 3].map((roll): Spot => [(x + toX) / 2 + roll, y]), for: 0.1 }];
  }
  if (move.endsWith('×2')) return [{ ...(containmentWords(move.slice(0, -2))[0] as { tap: Spot }), times: 2 }];
  if (!move.includes('-')) return containmentWords(move);
  // A closing "!" leaves quick as an empty string, which is not undefined, so the stroke is timed
  // at a sixtieth of a second. Without it no time is given.
  const [way, quick] = move.split('!');
  const drag = way.split('-').map((cell) => (containmentWords(cell)[0] as { tap: Spot }).tap);
  return [{ drag, ...(quick !== undefined && { for: 1 / 60 }) }];
}

// Blanks part the lines of a map. In the first row the stakes end up at 1,1, 1,2 and 2,0, so the
// only ways left from W to r are diagonal ones.
test.each<[name: string, map: string, stakes: number, solution: string[], end: object]>([
  ['the last stake strikes; a diagonal is closed', 'W.. ..# #.r', 1, ['1,1'], { win: true, left: '0' }],
  ['a stroke ends with the stakes', 'W... .... ...r', 3, ['1,0-1,3'], { win: false, left: '0' }],
  ['a quick stroke leaves no hole', 'W.... ..... ....r', 6, ['1,0-1,4!'], { left: '1' }],
  ['a tap on a border sets one', 'W.. ... ..r', 4, ['1,0|1,1'], { left: '3' }],
  ['with stakes to spare it waits for the mallet', 'W.. ... ..r', 4, ['1,0-1,2'], { win: undefined, left: '1' }],
  ['the mallet alone starts the chase', 'W.r', 2, ['mallet'], { win: false, standing: 1 }],
  ['characters, paving and stakes refuse one', 'W=#r.', 1, ['0,0', '0,1', '0,2', '0,3'], { left: '1' }],
  ['each catcher takes a captive of its own', 'WW.rr', 1, ['mallet'], { win: false, standing: 2 }],
  ['the verdict waits for who only paces', 'W#W.r', 1, ['mallet'], { win: false, isLate: true }],
])('%s', (_, text, stakes, solution, end) => {
  const { win, seconds } = tryLevel({
    kind: GameTypeDef.ContainmentRescue,
    folder: 'containmentRescue',
    level: () => containmentLevel({ map: text.split(' '), stakes, solution: [] }, 1),
    solution,
    words,
    seconds: 3,
  });
  const level = LevelRoot.inst.levelNode!;
  const left = level.child('numLabel')!.first(Label)!.text.replace('剩余木桩数量:', '');
  // Characters whose node has been switched off are not counted: "W.r" starts with two and ends
  // with one.
  const standing = level.all(CRGameObject).filter(({ node }) => node.active).length;
  // toMatchObject compares just the keys that a row names, so the others may have any value.
  expect({ win, left, standing, isLate: seconds >= 2 }).toMatchObject(end);
});

/**
 * Half a second between two touches keeps the second from counting as part of a double tap.
 */
const later = { wait: 0.5 };
test.each<[string, solution: Solution, word: string | undefined]>([
  ['that sets a stake', ['1,0'], undefined],
  ['that sets one, twice', ['1,0×2'], undefined],
  ['on a stake that stands', ['1,0', later, '1,0'], '想改就点重来'],
  ["on one of the level's own", ['2,0'], undefined],
  ['that begins a row on a stake', ['1,0', later, '1,0-1,2'], undefined],
])('a touch %s', (_, solution, word) => {
  tryLevel({
    kind: GameTypeDef.ContainmentRescue,
    folder: 'containmentRescue',
    level: () => containmentLevel({ map: ['W..', '...', '#.r'], stakes: 6, solution: [] }, 1),
    solution,
    words,
    seconds: 0.1,
  });
  // Without a remark the chain gives undefined, which is what the silent cases expect.
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});
