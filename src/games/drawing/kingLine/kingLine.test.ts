/*
 * Plays small boards with simulated fingers and checks how they end. Two tables cover the pairs
 * and the grids, each row giving a board, the moves and the expected result. A last test drives
 * the stage by hand, because its touch is broken off in the middle of a stroke.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { type GridBoard, gridSpot, type KingBoard, type PairsBoard } from './boards';
import { kingLineLevel } from './level';

/**
 * Gives true for a win, false for a loss and undefined while the level is still undecided, which
 * is what a harmless tap should leave.
 */
const play = (board: KingBoard, solution: Solution) =>
  tryLevel({
    kind: GameTypeDef.KingLine,
    folder: 'kingLine',
    level: () => kingLineLevel(board),
    solution,
    seconds: 0.5,
  }).win;

/**
 * Two pairs whose straight lines would cross in the middle. Flattened, they are the points 0 to 3
 * in this order, which is how covered refers to them.
 */
const [left, right, top, bottom]: Spot[] = [
  [-150, 0],
  [150, 0],
  [0, 150],
  [0, -150],
];
const across: Move = { drag: [left, right] };
/**
 * Leads from top to bottom by way of x: 260 passes outside the right point, 150 runs straight
 * through it and 360 leaves the island.
 */
const round = (x: number): Spot[] => [top, [x, 150], [x, -150], bottom];
/** Close to the water. */
const rim: Spot = [-310, 0];
const both = [across, { drag: round(260) }];

// Each row changes only what it names, as its partial board is spread over the plain one. The
// strokes of 0.01 check that what lies between two positions of a fast finger is not skipped.
test.each<[string, Partial<PairsBoard>, Solution, boolean | undefined]>([
  ['round the other line', {}, both, true],
  ['a line crosses itself', {}, [{ drag: [left, [50, 0], [0, 50], [0, -50], right] }, both[1]], true],
  ['a joined point is touched again', {}, [across, { tap: right }, both[1]], true],
  ['a second finger on another point', {}, [{ drag: [left, right], with: [top, top] }, both[1]], true],
  ['across the other line', {}, [across, { drag: [top, bottom] }], false],
  ['a tap on a point', {}, [{ tap: left }], undefined],
  ['off the island', {}, [{ drag: round(360) }], false],
  ['a fast finger over another point', {}, [{ drag: round(150), for: 0.01 }], false],
  ['a fast finger over a bay', { shore: 'bay' }, [{ drag: [left, [-200, 400], [200, 400], right], for: 0.01 }], false],
  [
    'a tap that slides off the island',
    {
      pairs: [
        [rim, right],
        [top, bottom],
      ],
    },
    [{ drag: [rim, [-345, 0]] }, { drag: [rim, right] }, both[1]],
    true,
  ],
  ['into a bush', { covered: [1] }, [across], false],
  ['the bush is dragged away', { covered: [1] }, [{ drag: [right, [150, -300]] }, ...both], true],
  [
    'no stroke begins at a point that is half covered',
    { covered: [0] },
    [{ drag: [left, [-150, 60]] }, { tap: [-150, -30] }],
    undefined,
  ],
  ['into a gift that was tapped once', { disguise: 'gift' }, [{ tap: right }, across], false],
  ['the gift is opened', { disguise: 'gift' }, [{ tap: right, times: 2 }, ...both], true],
])('pairs: %s', (_name, more, solution, win) => {
  expect(
    play(
      {
        shore: 'plain',
        firstKind: 0,
        pairs: [
          [left, right],
          [top, bottom],
        ],
        ...more,
      },
      solution,
    ),
  ).toBe(win);
});

// The cells are the corners of one drag, so 0 to 2 also crosses 1. In the row with the entered
// sprout, the path 3, 4, 1, 2 still ends at 2 when the finger goes back over 1, and 0 is no
// neighbour of 2. In the row after it, 1, 0 and 2 are entered, and 3 + 1 makes the four in play.
test.each<[string, rows: string[], cells: number[], boolean | undefined]>([
  ['all of them', ['ooo', 'ooo'], [0, 2, 5, 3], true],
  ['lifted too early', ['ooo', 'ooo'], [0, 2, 5, 4], false],
  ['a stone is not jumped', ['o.o'], [0, 2], false],
  ['ice is not jumped', ['o?o'], [0, 2], false],
  ['no step from the end of a row to the next row', ['.o', 'o.'], [1, 2], false],
  ['an entered sprout is passed over', ['ooo', 'oo.'], [3, 4, 1, 2, 1, 0], false],
  ['the first sprout counts when the path comes back to it', ['oo', 'oo'], [0, 1, 0, 2], true],
  ['a single sprout', ['o.'], [0, 0], true],
  ['a touch on a stone', ['oo.'], [2, 2], undefined],
])('grid: %s', (_name, rows, cells, win) => {
  const board: GridBoard = { rows };
  expect(play(board, [{ drag: cells.map((cell) => gridSpot(board, cell)), for: 0.01 }])).toBe(win);
});

// Sprout 2 is already entered when the touch breaks off. Were its mark kept, the second path could
// not enter it again and would not win.
test('a path over the grid that a window breaks off is drawn anew', () => {
  const board: GridBoard = { rows: ['oooo.'] };
  play(board, []);
  const { x, y } = stage.middle;
  // Puts a finger down on the first cell and moves it over the others, with a step of the stage
  // after each. It is returned still pressed, so the caller decides whether the stroke is lifted
  // or broken off.
  const draw = (...cells: number[]) => {
    const finger = stage.finger();
    for (const [i, [dx, dy]] of cells.map((cell) => gridSpot(board, cell)).entries()) {
      if (i) finger.move(x + dx, y + dy);
      else finger.down(x + dx, y + dy);
      stage.step();
    }
    return finger;
  };
  draw(1, 2);
  stage.touches.interrupt();
  stage.step();
  draw(0, 1, 2, 3).up();
  stage.step();
  expect([LevelOutcome.isDecided, LevelOutcome.isLost]).toEqual([true, false]);
});
