/*
 * Drives `reshuffle` through a search too long for its first step, and checks the closed board,
 * the jostling and the final deal.
 */
import { expect, test } from 'vitest';
import { startedWith } from '../../../tests/inGame';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { Component, component, node, stage } from '../../engine';
import { reshuffle } from './reshuffle';

test('a long search goes on while the pieces jostle on a closed board, and finds the only order that wins', () => {
  startedWith({});
  stage.seed(3);
  class Owner extends Component {}
  const pieces = Array.from({ length: 26 }, (_, i) => i);
  const board = node('board', {}, [component(Owner), ...pieces.map((i) => node(`piece${i}`))]);
  stage.root.add(board);
  let dealt: number[] | undefined;
  reshuffle(board.get(Owner)!, {
    pieces,
    // Counts misplaced pieces, so only the sorted order gives 0, and each lucky swap brings the
    // best draw nearer.
    leftBy: (drawn) => drawn.filter((piece, i) => piece !== i).length,
    nodes: board.children,
    deal: (drawn) => {
      dealt = drawn;
    },
    perStep: 6,
  });
  const isLeaning = () => board.children.every(({ angle }) => angle !== 0);
  // Still within the first swing of 0.06 seconds, so no piece is passing through angle 0.
  stage.run(0.05);
  expect([dealt, BlockTouchUI.isUp, isLeaning()]).toEqual([undefined, true, true]);
  stage.run(5);
  expect([dealt, BlockTouchUI.isUp]).toEqual([pieces, false]);
  expect(board.children.map(({ angle }) => angle)).toEqual(pieces.map(() => 0));
});
