/*
 * Replays finger moves on boards and checks how the level ends. A helper builds the level inside
 * the trial and hands back both the outcome and the tree, so that a test can look at nodes
 * afterwards. An outcome of undefined means that the level was neither won nor lost.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Figure, type Node, stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import { playOut } from '../../../kits/replay/playOut';
import type { Move, Solution } from '../../../kits/replay/solution';
import { boards, cell, type MazeBoard } from './boards';
import { lineMazeLevel } from './level';

/**
 * The callback stores the tree while tryLevel runs, so made is set only once the trial has called
 * level.
 */
function play(board: MazeBoard, solution?: Solution) {
  let made!: Node;
  const level = () => (made = lineMazeLevel(board));
  const { win } = tryLevel({ kind: GameTypeDef.LineMaze, folder: 'lineMaze', level, solution, seconds: 6 });
  return { win, made };
}
/**
 * Takes 0.01 seconds, so a hedge between two touch positions has to be noticed even when no
 * position lies on it.
 */
const straight: Move = { drag: [cell(0, 0), cell(3, 4)], for: 0.01 };

test.each(Object.values(boards))('$idea: won by its solution, lost by a fast line through the hedges', (board) => {
  const { win, made } = play(board, board.solution);
  expect(win).toBe(true);
  expect(made.child('fog')).toBeUndefined();
  expect(play(board, [straight]).win).toBe(false);
});

test.each<[string, number, Solution, boolean | undefined]>([
  ['a line begun off the bee', 1, [{ drag: [cell(1, 0), cell(3, 4)] }], undefined],
  ['the honey is fixed where the level does not free it', 1, boards[4].solution!, undefined],
  ['the maze likewise', 4, boards[3].solution!, false],
  [
    'the honey is dropped elsewhere first',
    4,
    [{ wait: 0.6 }, { drag: [cell(3, 4), cell(2, 2)] }, { drag: [cell(2, 2), cell(0, 0)] }],
    true,
  ],
  [
    'the honey cannot be brought once the line has begun',
    4,
    [{ drag: [cell(0, 0), cell(3, 0)] }, { drag: [cell(3, 4), cell(3, 0)], for: 0.1 }],
    false,
  ],
])('%s', (_name, number, solution, win) => {
  expect(play(boards[number], solution).win).toBe(win);
});

// The interruption comes after the line has begun, and the same tree is then played on, so state
// left over from the broken line would spoil the win.
test('after a line that a window has broken off, the honey can be brought again', () => {
  const { made } = play(boards[4], []);
  const [from, to] = [cell(0, 0), cell(0, 1)].map(([x, y]) => made.toWorld({ x, y }));
  const finger = stage.finger().down(from.x, from.y);
  stage.step();
  finger.move(to.x, to.y);
  stage.step();
  stage.touches.interrupt();
  stage.step();
  expect(playOut({ root: made, solution: boards[4].solution, seconds: 6 }).win).toBe(true);
});

test.each([
  ['bomb', false],
  ['spider', true],
] as const)('the bee ends on a %s', (kind, stays) => {
  // The wrong goal is put where the drag ends. A bomb is hidden once reached, a spider stays.
  const { win, made } = play({ ...boards[1], wrong: [kind, cell(3, 0)] }, [{ drag: [cell(0, 0), cell(3, 0)] }]);
  expect([win, made.child('bee')!.first(Figure)!.playing(), made.child('wrong')!.active]).toEqual([
    false,
    'cuowu',
    stays,
  ]);
});
