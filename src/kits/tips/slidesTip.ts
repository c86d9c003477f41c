/*
 * Turns a list of slides into drags and hands them to `movingTip()`, which draws them. Each way
 * runs from the middle of the dragged piece before its slide to its middle after it, so the slides
 * have to come in the order in which they are played.
 */
import type { Node } from '../../engine';
import { assign } from '../../engine';
import type { Spot } from '../replay/solution';
import { movingTip } from './movingTip';
import type { Step } from './solutionMarks';
import type { PieceMove } from './TipSteps';

/** `movingTip()` for pieces that a finger drags. Each step names what it moves, the dragged one first. */
export function slidesTip(
  level: Node,
  pieces: readonly Node[],
  slides: readonly (readonly PieceMove[])[],
  solve?: (copyOf: (piece: Node) => Node) => void,
): Node {
  const ground = pieces[0].parent!;
  // Copies that go along slide by slide, so the level's own pieces stay where they are.
  const places = pieces.map(({ x, y }) => ({ x, y }));
  const middleOf = (number: number): Spot => {
    const { width, height, anchorX, anchorY } = pieces[number];
    const { x, y } = places[number];
    const middle = ground.toWorld({ x: x + (0.5 - anchorX) * width, y: y + (0.5 - anchorY) * height });
    const place = level.toLocal(middle);
    return [place.x, place.y];
  };
  const steps = slides.map((moves): Step => {
    const [{ piece: dragged }] = moves;
    const from = middleOf(dragged);
    for (const { piece, to } of moves) assign(places[piece], to);
    return { ways: [[from, middleOf(dragged)]], taps: 0, moves };
  });
  return movingTip(level, pieces, steps, solve);
}
