/*
 * Turns a stored solution into an animated tip. It replays the swipes on the model, and for each
 * one notes which pieces move, fade out or appear. Merged blocks have no node in the level yet, so
 * new ones are made for them on the way.
 */
import type { Node } from '../../../engine';
import { BlockFace } from '../../../kits/slideMerge/BlockFace';
import { readBoard, readSwipe, type SlideMergeLevel } from '../../../kits/slideMerge/levels';
import { MathProblemGameLogic } from '../../../kits/slideMerge/MathProblemGameLogic';
import MPMoveItemLogic from '../../../kits/slideMerge/MPMoveItemLogic';
import { afterSwipe, swipe } from '../../../kits/slideMerge/model';
import { blockNode, placeOf } from '../../../kits/slideMerge/stage';
import { slidesTip } from '../../../kits/tips/slidesTip';
import type { PieceMove } from '../../../kits/tips/TipSteps';

/** The swipes over the whole board, of which the level itself still pops up one block after the other. */
export function slideTip(level: Node, data: SlideMergeLevel): Node {
  const { board, blocks: first } = readBoard(data);
  const infos = level.first(MathProblemGameLogic)!.currLevelInfoArr;
  // Block numbers serve as indexes here, so the nodes have to come in the order of the data's
  // blocks.
  const pieces = level.all(MPMoveItemLogic).map(({ node }) => node);
  /** The piece that shows each block; one that has merged gets another. */
  const shown = [...pieces.keys()];
  let blocks = first;
  const slides = data.solution.map((word): PieceMove[] => {
    const [number, direction] = readSwipe(word);
    const done = swipe(board, blocks, number, direction);
    // Each word is played on the board that the words before it left.
    blocks = afterSwipe(blocks, number, done);
    const slide = { piece: shown[number], to: placeOf(done.to, board) };
    const { partner } = done;
    if (partner === undefined) return [slide];
    const merged = blocks[partner]!;
    const grown = blockNode('merged', merged, board, infos[merged.level - 1]);
    grown.first(BlockFace)!.settle();
    const old = shown[partner];
    // `push` returns the new length: a fifth piece gives 5, so the partner is shown by piece 4
    // from now on.
    shown[partner] = pieces.push(grown) - 1;
    return [
      { ...slide, to: { ...slide.to, opacity: 0 } },
      { piece: old, to: { opacity: 0 } },
      { piece: shown[partner], to: { opacity: 255 } },
    ];
  });
  return slidesTip(level, pieces, slides, (copyOf) => {
    for (const { node } of level.all(BlockFace)) Object.assign(copyOf(node), { scale: 1, opacity: 255 });
  });
}
