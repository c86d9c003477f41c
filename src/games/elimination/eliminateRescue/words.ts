/*
 * Translates the short words of a solution into touches on the screen, and finds such words for
 * boards whose layout is not known beforehand. spotsOf looks up the live nodes, and rescueWords
 * makes taps or a drag of them. nextMoves reads the current board and picks swaps by a rule for
 * each kind of level; rescueBot joins them with a short wait so that it can be asked again.
 */
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { EliminateBeadGameLogic } from './beads/EliminateBeadGameLogic';
import { ERBoard } from './boards/ERBoard';
import { ERGrowingBoard } from './boards/ERGrowingBoard';
import { EliminateRescueGameLogicNew1 } from './logics/EliminateRescueGameLogicNew1';
import type { Slot } from './model';
import { findRun, gatherLine, swapWord } from './player';
import { floorY, hinge, plankLength } from './things';

export const slotSpot = (board: ERBoard, [l, c]: readonly number[]) =>
  spotOf(board.gridNode, board.gridMap[l][c].gridPos);

/** The places that a move touches: "2,3" taps a cell, "2,3>2,4" swaps two, "b1" taps three beads of a colour. */
export function spotsOf(move: string): Spot[] {
  // Spots are looked up on the level as it is now, so a word has to be translated when its turn
  // comes, not ahead of the moves before it.
  const { root } = LevelRoot.inst;
  if (move[0] === 'b') {
    const beads = root.first(EliminateBeadGameLogic)!.beads.filter(({ id }) => id === Number(move.slice(1)));
    return beads.slice(0, 3).map(({ node }) => spotOf(node));
  }
  return move.split('>').map((slot) => slotSpot(root.first(ERBoard)!, slot.split(',').map(Number)));
}

export function rescueWords(move: string): Solution {
  const spots = spotsOf(move);
  // "2,3>2,4" gives one drag through both spots, while "b1" gives up to three taps. Either way the
  // wait follows once, after the last touch.
  return [...(move.includes('>') ? [{ drag: spots, for: 0.12 }] : spots.map((tap) => ({ tap }))), { wait: 0.85 }];
}

/** The next moves on a board that luck has dealt. */
export function nextMoves(): string[] {
  const { root } = LevelRoot.inst;
  const board = root.first(ERBoard);
  // No move is offered without a board or while its input node is active.
  if (!board || board.inputNode.active) return [];
  // Cells too far right or less than 20 above the floor line are passed over.
  const inSight = (slot: Slot) => {
    const [x, y] = slotSpot(board, slot);
    return x < 350 && y > floorY + 20;
  };
  if (board instanceof ERGrowingBoard) {
    const seen = board.kinds.map((line, l) => line.filter((_, c) => inSight([l, c]))).filter((line) => line.length);
    const swap = gatherLine(seen, board.rowMode);
    return swap ? [swapWord(swap)] : [];
  }
  const needNums = root.first(EliminateRescueGameLogicNew1)?.needNums;
  // Cleared cells count only while their colour has a number left in needNums, so a run of a
  // colour that is already done scores nothing.
  if (needNums)
    return findRun(board.kinds, (cleared, kinds) => cleared.filter(([l, c]) => needNums[kinds[l][c]]).length).map(
      swapWord,
    );
  // The plank's end moves on a circle of radius 370 about the hinge. At a horizontal distance of
  // 100 it passes about 356 below the hinge, at -96, so with the margin of 20 a column that
  // reaches above -116 is in the way. Where swing is not positive the column is out of reach, and
  // the test also keeps the root real.
  const isInWay = board.gridMap[0].map(({ gridPos }) => {
    const x = board.node.x + gridPos.x;
    const swing = plankLength ** 2 - (hinge.x - x - board.blockWidth / 2) ** 2;
    return swing > 0 && board.topAt(x) > hinge.y - Math.sqrt(swing) - 20;
  });
  // The column at the hinge comes first: once its neighbours are gone, nothing can be swapped into it.
  const next = isInWay.lastIndexOf(true);
  // With next as the column this counts cells of that column alone, since no later one is in the
  // way.
  const within = (column: number) => (cleared: Slot[]) => cleared.filter(([, c]) => c >= column && isInWay[c]).length;
  const swaps = findRun(board.kinds, within(next), inSight);
  if (next < 0 || swaps.length) return swaps.map(swapWord);
  // If no swap helps that column, a run anywhere in sight is taken.
  return findRun(board.kinds, (cleared) => cleared.length, inSight).map(swapWord);
}

/** Plays at a human pace. */
export const rescueBot = (): Solution => [...nextMoves(), { wait: 0.4 }];
