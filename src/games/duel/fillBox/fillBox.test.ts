/*
 * Plays small levels from start to end and checks how they come out. Most cases go through `play`,
 * which hands a level and its moves to `tryLevel`; `words` translates the short written moves.
 * Tests that need exact timing pass no moves, then put fingers on the stage and run its clock
 * themselves. The circling cases share `lawn`, a board of 7 by 7 with the runner in the middle,
 * and the obstacle cases share `map`.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { CatchSDBox } from '../common/circleCat/CatchSDBox';
import { HexGrid } from '../common/circleCat/hex';
import { tapOn } from '../common/turns/touch';
import { type RunnerLevel, strokeWords } from './circle/level';
import { fillBoxLevel } from './level';
import { type PenLevel, penLayout } from './pen/level';
import { planRoute } from './pen/route';

/**
 * Looks in the level that stands now, so it is of use only once a level has been set up.
 */
const cell = (index: string) => LevelRoot.inst.levelNode!.first(CatchSDBox)!.node.children[Number(index)];

/** "3" taps a cell, "3>4" drags the runner, "3-4" strokes without holding first. */
function words(move: string): Solution {
  if (move.includes('~')) return strokeWords(move);
  const way = move.split(/[>-]/).map((index) => spotOf(cell(index)));
  // Touches down 30 above the cell's spot, where the touch picks up the runner and not the cell.
  if (move.includes('>')) return [{ drag: [[way[0][0], way[0][1] + 30], way[1]] }];
  // 0.3 seconds stay below the hold of 0.5, so such a stroke does not paint.
  return way.length > 1 ? [{ drag: way, for: 0.3 }] : tapOn(cell(move));
}

/**
 * Answers true or false for a decided level and undefined for one that is still open.
 */
const play = (level: PenLevel | RunnerLevel, solution: Solution) =>
  tryLevel({
    kind: GameTypeDef.FillBox,
    folder: 'fillBox',
    level: () => fillBoxLevel(level, 1),
    solution,
    words,
    seconds: 4,
  }).win;

test('the edge is the first and last row and column, in odd rows too', () => {
  const grid = new HexGrid(5, 4);
  // With four columns, row 1 holds cells 4 to 7, of which 4 and 7 are edge; rows 0 and 4 are edge
  // throughout.
  expect(grid.cells.filter((index) => !grid.isEdge(index))).toEqual([5, 6, 9, 10, 13, 14]);
});

/** The runner's neighbours are 17, 18, 23, 25, 31 and 32. */
const lawn: RunnerLevel = { ground: 'meadow', rows: 7, cols: 7, start: 24, obscaleCount: 0, stones: [17, 18, 23, 31] };
/**
 * Cell 8 is in row 1, column 1. The stones leave it only 7 and 16, so closing 16 sends the runner
 * to 7, on the edge.
 */
const byTheEdge = { start: 8, stones: [1, 2, 9, 15] };

// The last value is the expected `win`. In the circle case 32, 25 and 26 are closed on the way;
// the final tap on 32 finds it taken, so only the check at the stroke's end can see that the
// runner is shut in. The quick stroke taps just its last cell, 25, and leaves 32 open.
test.each([
  ['the last way is closed', { stones: [17, 18, 23, 31, 32] }, ['25'], true],
  ['a runner on the edge waits', byTheEdge, ['16'], undefined],
  ['and leaves at the next tap', byTheEdge, ['16', '40'], false],
  ['a tap on the runner or on a stone is none', byTheEdge, ['16', '7', '9'], undefined],
  ['a hole beside the runner is harmless', { holes: [26] }, ['32'], undefined],
  ['the runner steps into a hole', { holes: [25] }, ['32'], false],
  ['a held stroke closes all it leaves, holes too', { strokes: true, holes: [32] }, ['40~32~25'], true],
  ['a circle that ends where it began', { strokes: true }, ['32~25~26~32'], true],
  ['a quick stroke is one tap', { strokes: true }, ['32-25'], undefined],
  ['the runner is dragged to the edge', { strokes: true }, ['24>0', '40'], false],
])('circling: %s', (_, more, moves, win) => {
  // `more` replaces whole entries of `lawn`: a case with its own `stones` does not keep those of
  // the lawn.
  expect(play({ ...lawn, ...more }, moves)).toBe(win);
});

test('a walking runner is not picked up, so that it is never put back between two cells', () => {
  play({ ...lawn, strokes: true }, []);
  const runner = LevelRoot.inst.levelNode!.child('runner')!;
  // Closing 32 leaves 25 as the only free neighbour, so the runner's step is known in advance.
  const block = cell('32').worldPlace;
  stage.finger(0).down(block.x, block.y).up();
  stage.run(0.1);
  const { x, y } = runner.worldPlace;
  // Falls on the runner 0.1 seconds into his step; were he picked up, the move below would carry
  // him off.
  const finger = stage.finger(0).down(x, y + 20);
  finger.move(x, 0);
  // Longer than its step takes.
  stage.run(0.3);
  finger.up();
  stage.run(1);
  expect(runner.worldPlace).toEqual(cell('25').worldPlace);
});

/** Holds the first cell, then is on the last one in a single step. */
function leap(first: string, last: string): void {
  const [from, to] = [first, last].map((index) => cell(index).worldPlace);
  const finger = stage.finger(0).down(from.x, from.y);
  // Longer than the hold of 0.5, so the stroke is painting before the finger leaps.
  stage.run(0.6);
  finger.move(to.x, to.y).up();
  stage.run(1);
}

test.each([
  ['a free cell', '40', true],
  ['the cell that was just closed', '32', false],
  ['a stone', '17', false],
])('whether a tap on %s while the runner steps is told to wait', (_, second, isTold) => {
  // Without `strokes` the cells hear the taps themselves.
  play(lawn, []);
  for (const index of ['32', second]) {
    const { x, y } = cell(index).worldPlace;
    stage.finger().down(x, y).up();
    // Short enough that the second tap comes while the runner still walks.
    stage.run(0.1);
  }
  expect(LevelRoot.inst.root.child('notYet') !== undefined).toBe(isTold);
});

test('a quick stroke leaves no gaps', () => {
  play({ ...lawn, strokes: true }, []);
  // The straight line from 19 in row 2 to 38 in row 5 crosses 25 and 32, the runner's two open
  // ways. Filling both decides the level, and each must hold exactly one obstacle.
  leap('19', '38');
  expect([LevelOutcome.isDecided, cell('25').children.length, cell('32').children.length]).toEqual([true, 1, 1]);
});

// The touch begins a drag, but without movement its end puts the runner back home.
test("a tap on the runner's head, which lies over the next cell, moves nobody", () => {
  play({ ...lawn, strokes: true }, []);
  const runner = LevelRoot.inst.levelNode!.child('runner')!;
  const { x, y } = runner.worldPlace;
  stage
    .finger(0)
    .down(x, y + 0.8 * runner.height)
    .up();
  stage.run(1);
  expect(runner.worldPlace).toEqual({ x, y });
});

test('a finger that rests on a cell as the runner is shut in blocks nothing', () => {
  // Only 25 is open, so the second finger's tap decides the level while the first still rests on
  // 0.
  play({ ...lawn, stones: [17, 18, 23, 31, 32] }, []);
  const [resting, last] = ['0', '25'].map((index) => cell(index));
  stage.finger(0).down(resting.worldPlace.x, resting.worldPlace.y);
  stage.finger(1).down(last.worldPlace.x, last.worldPlace.y).up();
  stage.run(0.5);
  expect([LevelOutcome.isDecided, last.children.length, resting.children.length]).toEqual([true, 1, 0]);
});

test('random obstacles leave the runner and the holes alone, however many there are', () => {
  play({ ...lawn, holes: [3], obscaleCount: 99 }, []);
  // Of the 49 cells one is the runner's and one is a hole, which leaves 47 to block although 99
  // are asked for.
  expect(LevelRoot.inst.levelNode!.first(CatchSDBox)!.allExistObscale).toHaveLength(47);
});

/**
 * The middle column is taken in rows 1 and 2, so `spots[2]`, in row 0, is the one gap left between
 * `W` and `S`.
 */
const map = ['.....', 'W.#.S', '..#..'];
const { spots } = penLayout(map);
const start = { tap: [150, -452] } as const;
/** From the edge of the cell that closes the way to its neighbour. */
const border = (spots[2][0] + spots[3][0]) / 2;
/**
 * 15 to either side of the border, so the touch starts on one cell and ends on its neighbour.
 */
const rolling: Spot[] = [-15, 15].map((x) => [border + x, spots[2][1]]);

// The number after the map is the stock. Using it up sets things going, and the start key does so
// earlier: the third case has 3, lays one and starts. In the last case a second `W` stands right
// beside `S`, so closing the gap does not hold it back.
test.each([
  ['the way above the board is closed', map, 1, [{ tap: spots[2] }], true],
  ['it is left open', map, 1, [{ tap: spots[10] }], false],
  ['the start key needs no empty stock', map, 3, [{ tap: spots[2] }, start], true],
  ['taken cells cost nothing', map, 1, [{ tap: spots[7] }, { tap: spots[9] }, { tap: spots[2] }], true],
  ['a fingertip that rolls over a border takes one', map, 2, [{ drag: rolling, for: 0.1 }], undefined],
  ['a drag ends with the stock', map, 1, [{ drag: [spots[0], spots[4]] }], false],
  ['one of two gets through', ['.....', 'W.#.S', '..#WS'], 1, [{ tap: spots[2] }], false],
] as const)('obstacles: %s', (_, rows, stock, solution, win) => {
  expect(play({ ground: 'meadow', map: rows, stock }, solution)).toBe(win);
});

test('a stopped mover leaves one free cell before the obstacle', () => {
  // The obstacle is at x = 4. The route leaves out the starting cell 0 and ends at 2, so 3 stays
  // free.
  const { cells, isStopped } = planRoute([[0, 0, 0, 0, 1, 0]], { x: 0, y: 0 }, { x: 5, y: 0 });
  expect([cells.map(({ x }) => x), isStopped]).toEqual([[1, 2], true]);
});
