import type { Node } from '../../engine';
import type { Spot } from '../replay/solution';
import { type Step, stepMarks } from './solutionMarks';
import { stillOf } from './stillOf';
import type { PieceMove } from './TipSteps';
import { asWay, solvedTip } from './tipPicture';

/**
 * A small copy of a level in which a finger drags one piece after the other. Each step names what it moves, the dragged
 * one first. Pieces that are not in the level yet wait among the others, unseen.
 */
export function slidesTip(
  level: Node,
  pieces: readonly Node[],
  slides: readonly (readonly PieceMove[])[],
  solve?: (copyOf: (piece: Node) => Node) => void,
): Node {
  const ground = pieces[0].parent!;
  const places = pieces.map(({ x, y }) => ({ x, y }));
  const middleOf = (number: number): Spot => {
    const { width, height, anchorX, anchorY } = pieces[number];
    const { x, y } = places[number];
    const middle = ground.toWorld({ x: x + (0.5 - anchorX) * width, y: y + (0.5 - anchorY) * height });
    const place = level.toLocal(middle);
    return [place.x, place.y];
  };
  const steps = slides.map((moves): Step => {
    const [{ piece }] = moves;
    const from = middleOf(piece);
    for (const { piece, to } of moves) Object.assign(places[piece], to);
    return { ways: [[from, middleOf(piece)]], taps: 0, moves };
  });
  const tip = solvedTip(level, (copyOf) => {
    solve?.(copyOf);
    const copies = pieces.map((piece) => {
      if (piece.parent) return copyOf(piece);
      const copy = Object.assign(stillOf(piece), { opacity: 0 });
      copyOf(ground).add(copy);
      return copy;
    });
    copyOf(level).add(stepMarks(steps, undefined, copies));
  });
  return asWay(tip);
}
