/*
 * Plays a three-pig garden with real touches and reads the outcome from the level logic, so
 * movement, eating, undo and winning are tested together. `begin` starts a fresh game for each
 * case and hands back the means to tap, look and undo. Timing matters throughout: how long the
 * stage runs after a touch decides whether the next action meets a finished move or interrupts
 * one.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { runningStage } from '../../../kits/replay/onStage';
import { pigRoot, pigStage } from './level';
import { PigArchCabbageDir } from './PigArchCabbageDef';
import { PigArchCabbageFood } from './PigArchCabbageMap';
import PigArchCabbageRootLogic from './PigArchCabbageRootLogic';

/** The first pig has an empty cell, its cabbage and the second pig's ahead; the third looks over the edge. */
const garden = {
  rows: 3,
  cols: 5,
  pigs: [
    [2, 1, PigArchCabbageDir.Right, 2, 1],
    [1, 4, PigArchCabbageDir.Up, 2, 2],
    [0, 0, PigArchCabbageDir.Left, 1, 3],
  ],
  cabbages: [
    [2, 3, 1],
    [2, 4, 2],
  ],
  rocks: [],
  solution: ['1'],
};

function begin() {
  const bundle = gameBundle({
    folder: 'pigArchCabbage',
    levels: { 1: garden, 2: garden },
    level: pigStage,
    root: pigRoot,
  });
  const told = startedWith(bundle, 'pigArchCabbage', 'bundlePigArchCabbage');
  enter(GameTypeDef.PigArchCabbage);
  const root = runningStage(PigArchCabbageRootLogic)!;
  const logic = root.levelLogic!;
  // A copy, so that an index still names the same pig once `logic.pigs` has lost some.
  const pigs = [...logic.pigs];
  // 1.2 s lets a move end; a shorter time leaves it under way.
  const tap = (index: number, seconds = 1.2) => {
    touch(pigs[index].node);
    stage.run(seconds);
  };
  // One string per row: `*` is a cabbage still there, a digit the pig in that cell, `.` an empty
  // cell.
  const picture = () =>
    logic.map.cells.map((line) =>
      line
        .map(({ inner }) =>
          inner instanceof PigArchCabbageFood && inner.node.active
            ? '*'
            : inner
              ? pigs.map(({ node }) => node).indexOf(inner.node)
              : '.',
        )
        .join(''),
    );
  return { root, logic, pigs, tap, picture, told };
}

test('a pig grows by what it eats and stops at another colour; a bump is no move', () => {
  const { root, logic, tap, picture, told } = begin();
  // Nothing has been moved yet, so this adds the one notice expected in `told`.
  root.onClickRevoke();
  tap(0);
  tap(0);
  // The pig covered columns 0 and 1; eating at column 3 makes it three long, so it fills 1 to 3
  // and stops before column 4.
  expect([picture()[2], logic.stepStack.length, told]).toEqual(['.000*', 1, ['无法撤回']]);
});

test.each([0, 0.15, 0.25, 0.5, 0.65, 0.8, 1.5])('an undo %f s into a move puts all back', (seconds) => {
  const { root, logic, pigs, tap, picture } = begin();
  // Clears the way for the first pig. `before` is taken after this move, so the undo must take
  // back the later one only.
  tap(1);
  const before = [picture(), pigs[0].node.x];
  tap(0, seconds);
  root.onClickRevoke();
  stage.run(1.5);
  expect([picture(), pigs[0].node.x]).toEqual(before);
  expect([pigs[0].length, pigs[0].node.opacity, logic.pigs.length]).toEqual([2, 255, 2]);
});

test('an undo during a bump leaves the pig awake', () => {
  const { root, logic, tap } = begin();
  tap(0);
  tap(0, 0.05);
  root.onClickRevoke();
  // The undo empties the stack; only a pig that still answers touches brings it back to 1.
  tap(0);
  expect(logic.stepStack).toHaveLength(1);
});

test('the stage is won when the last pig has faded, not before', () => {
  const { root, logic, tap } = begin();
  tap(1);
  tap(0);
  tap(2, 0.2);
  // The list is empty while the pig is still fading, so an undo must still work here and keep the
  // level running.
  expect(logic.pigs).toEqual([]);
  root.onClickRevoke();
  stage.run(1);
  expect(root.levelLogic).toBe(logic);
  tap(2, 0.6);
  expect(root.levelLogic).toBeUndefined();
});
