/*
 * Plays small boards through the real level and compares where the pieces end or whether the level
 * is won. Two further tests use the first stored level: one looks at the backdrop on a tall stage,
 * the other searches the model for dead ends.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Sprite, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { Backdrop } from '../../../kits/screen/Backdrop';
import type { FunnyMoveLevel } from './board';
import { FMMoveNodeLogic } from './FMMoveNodeLogic';
import { funnyMoveLevel, funnyMoveWords } from './level';
import levels from './levels.json';
import { directions, modelOf, solve } from './solve';

function play(board: string[], solution: Solution) {
  const { win } = tryLevel({
    kind: GameTypeDef.FunnyMove,
    folder: 'funnyMove',
    level: () => funnyMoveLevel({ board }, 2),
    words: funnyMoveWords,
    solution,
    seconds: 1,
  });
  // End points carry the same component but never move, so they are left out of the positions.
  const moving = LevelRoot.inst.levelNode!.all(FMMoveNodeLogic).filter(({ node }) => node.name !== 'end');
  // Line first, then column: "10" is the second line, first column.
  return { win, at: moving.map(({ currPos: { x, y } }) => `${x}${y}`).join(' ') };
}

test.each<[string, string[], Solution, object]>([
  ['a file advances together', ['.A', 'aB', 'bC', 'c.'], ['up'], { at: '00 10 20' }],
  ['a wall stops the whole file', ['abx#', 'A.B.'], ['right'], { at: '00 01 02' }],
  ["an animal crosses another's plate", ['aB..', 'b#.A'], ['right', 'right', 'left'], { at: '01 10' }],
  ['it does not step from plate to plate', ['aBA.', 'b#..'], ['right', 'right'], { at: '01 10' }],
  ['a cart stays off the plates', ['xA.', 'a..'], ['right'], { at: '11 00' }],
  ['a tap is a move to the right', ['a..', '..A'], [{ tap: [0, 0] }], { at: '01' }],
  ['a touch during a step is dropped', ['a...', '...A'], [{ tap: [0, 0], times: 2 }], { at: '01' }],
  ["each other's plates do not win", ['aB', '##', 'bA'], ['right'], { win: undefined }],
  ['their own do', ['aA', '##', 'bB'], ['right'], { win: true }],
])('%s', (_, board, solution, end) => {
  expect(play(board, solution)).toMatchObject(end);
});

test("the cook's cloth is seen below the board", () => {
  stage.resize(750, 1623);
  const { board } = (levels as Record<number, FunnyMoveLevel>)[45001];
  play(board as string[], []);
  const ground = stage.root.first(Backdrop)!.node.get(Sprite)!.picture!.svg();
  // Set back before the expectation, so that a failure doesn't leave the tall stage to later
  // tests.
  stage.resize(750, 1334);
  expect(ground).toContain('skewX(-16)');
});

test('no three swipes spoil the first level', () => {
  const model = modelOf((levels as Record<number, FunnyMoveLevel>)[45001].board);
  let states = [model.start];
  // Each round replaces every state by its successors in all directions, so after three rounds the
  // list holds the result of every sequence of three swipes, repeats included. Each of them must
  // still have a solution.
  for (let i = 0; i < 3; i++) states = states.flatMap((state) => directions.map((_, to) => model.after(state, to)));
  expect(states.filter((state) => !solve(model, 12, state))).toEqual([]);
});
