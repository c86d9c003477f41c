/*
 * Plays small boards with scripted drags and taps, then checks where the blocks come to rest,
 * whether the game is won and what a block says. A solution holds either moves such as "0:4",
 * which words turns into drags, or raw points for the fingers. Cells are 110 wide and the board is
 * centred on x = 0, so the submarine, two cells long, starts at -220.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { boardY } from './art';
import { sharkRescueLevel } from './level';
import type { Block } from './model';
import { SRMoveBlock } from './SRMoveBlock';
import { words } from './words';

function play(blocks: Block[], solution: Solution, rises?: boolean) {
  const level = () => sharkRescueLevel({ blocks, waters: 0, rises });
  const { win } = tryLevel({
    kind: GameTypeDef.SharkRescue,
    folder: 'sharkRescue',
    level,
    solution,
    words,
    seconds: 0.1,
  });
  return { win, xs: stage.root.all(SRMoveBlock).map(({ node }) => Math.round(node.x)) };
}
const submarine: Block = [0, 2, 2, 'across'];
const inLane = (...xs: number[]) => xs.map((x): Spot => [x, boardY + 55]);
/** All the way in one step. */
const flick: Solution = [{ drag: inLane(-220, 370), for: 0.01 }];

// The numbers at the end are the middles of the blocks, in their order. "0:4" stops at x = 0, two
// cells on, as the shark fills column 4. With two fingers, each pulls 56 into a gap of 110, and
// only the shark gets the cell.
test.each<[string, Block[], Solution, number[]]>([
  ['a shark in the lane stops it', [submarine, [4, 1, 2, 'upright']], ['0:4'], [0, 165]],
  ['a flick takes it over nobody', [submarine, [2, 1, 2, 'upright']], flick, [-220, -55]],
  ['a reef stays', [submarine, [2, 2, 1, 'reef']], ['1:1', '0:2'], [-220, -55]],
  ['the exit is not for sharks', [submarine, [3, 2, 2, 'across']], ['1:2'], [-220, 220]],
  ['it snaps to the nearest cell', [submarine], [{ drag: inLane(-220, -60) }], [-110]],
  [
    'two fingers snap no two blocks into one cell',
    [submarine, [3, 2, 2, 'across']],
    [{ drag: inLane(-220, -164), with: inLane(110, 54) }],
    [-220, 0],
  ],
])('%s', (_name, blocks, solution, xs) => {
  const ending = play(blocks, solution);
  expect(ending.win).toBeUndefined();
  // Adding 0 turns -0 into 0, since toEqual tells the two apart.
  expect(ending.xs.map((x) => x + 0)).toEqual(xs);
});

// A drag of 390 is a little over 3.5 cells and rounds to the 4 that reach the exit; one of 370
// rounds to 3.
test.each<[string, Solution, boolean | undefined]>([
  ['a flick past the exit', flick, true],
  ['let go so far short of it that it only snaps there', [{ drag: inLane(-220, 170) }], true],
  ['let go a cell before it', [{ drag: inLane(-220, 150) }], undefined],
])('%s', (_name, solution, win) => expect(play([submarine], solution).win).toBe(win));
test('an upright player leaves by an exit in its column', () =>
  expect(play([[2, 3, 2, 'upright']], ['0:-3'], true).win).toBe(true));

const [x, y] = [-55, boardY + 110];
test('it does not by leaning into the gap below the shark that blocks the exit', () => {
  // The shark lies over the exit cell, one row above the player, so a pull of 4 must not count as
  // leaving.
  const blocks: Block[] = [
    [2, 1, 2, 'upright'],
    [2, 0, 2, 'across'],
  ];
  // biome-ignore format: a row of points
  expect(play(blocks, [{ drag: [[x, y], [x, y + 4]] }], true).win).toBeUndefined();
});

test.each<[string, Solution, string | undefined]>([
  ['a tap', [{ tap: inLane(-220)[0] }], '滑一滑'],
  ['a tap on a reef', [{ tap: inLane(165)[0] }], undefined],
  ['a slide', ['0:1'], undefined],
  ['a slide that comes back', [{ drag: inLane(-220, -110, -220) }], undefined],
])('after %s a block says what it wants, if that helps', (_name, solution, word) => {
  play([submarine, [4, 2, 1, 'reef']], solution);
  stage.run(0.5);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});
