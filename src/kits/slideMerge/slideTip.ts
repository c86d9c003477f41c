/*
 * Plays a solution through on the model and turns each swipe into moves of pieces for the tip. The
 * board is carried from swipe to swipe, so they must be worked out in order. Blocks that come from
 * merges join the pieces before the tip is made.
 */
import type { Node } from '../../engine';
import { assign } from '../../engine';
import { slidesTip } from '../tips/slidesTip';
import type { PieceMove } from '../tips/TipSteps';
import { BlockFace } from './BlockFace';
import { readBoard, readSwipe, type SlideMergeLevel } from './levels';
import { MathProblemGameLogic } from './MathProblemGameLogic';
import MPMoveItemLogic from './MPMoveItemLogic';
import { afterSwipe, swipe } from './model';
import { blockNode, placeOf } from './stage';

/** The swipes over the whole board, of which the level itself still pops up one block after the other. */
export function slideTip(level: Node, data: SlideMergeLevel): Node {
  const { board, blocks: first } = readBoard(data);
  const infos = level.first(MathProblemGameLogic)!.currLevelInfoArr;
  // Pieces and blocks are matched by index, so the level must hold its blocks in the order of the
  // data.
  const pieces = level.all(MPMoveItemLogic).map(({ node }) => node);
  /** The piece that shows each block; one that has merged gets another. */
  const shown = [...pieces.keys()];
  let blocks = first;
  const slides = data.solution.map((word): PieceMove[] => {
    const [number, direction] = readSwipe(word);
    const done = swipe(board, blocks, number, direction);
    blocks = afterSwipe(blocks, number, done);
    const slide = { piece: shown[number], to: placeOf(done.to, board) };
    const { partner } = done;
    if (partner === undefined) return [slide];
    // The board has already been advanced, so this is the partner with its level raised.
    const merged = blocks[partner]!;
    const grown = blockNode('merged', merged, board, infos[merged.level - 1]);
    grown.first(BlockFace)!.settle();
    const old = shown[partner];
    // The new length less one is the new piece's index: with four pieces, the first merged block
    // gets 4, and later swipes of it move that piece.
    shown[partner] = pieces.push(grown) - 1;
    return [
      { ...slide, to: { ...slide.to, opacity: 0 } },
      { piece: old, to: { opacity: 0 } },
      { piece: shown[partner], to: { opacity: 255 } },
    ];
  });
  return slidesTip(level, pieces, slides, (copyOf) => {
    for (const { node } of level.all(BlockFace)) assign(copyOf(node), { scale: 1, opacity: 255 });
  });
}
