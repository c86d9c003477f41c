import type { Node } from '../../engine';
import type { Solution } from '../replay/solution';
import { type Step, stepsOf } from './solutionMarks';
import { stepsPicture } from './tipPicture';

/** So many drags make a beginning. */
const most = 4;

/** Two taps, of which the second names the aim, are one step. */
function joined(steps: readonly Step[]): readonly Step[] {
  if (steps.length !== 2 || !steps.every(({ taps }) => taps)) return steps;
  return [{ ways: [steps.flatMap(({ ways }) => ways[0])], taps: 2 }];
}

/**
 * The moves from holder to holder, in a game whose words are "3>5", or "3.2>5" for what hangs at a place there. Holders
 * that are tapped stay where they are, and all moves are shown; what is dragged is found only where it hung at first.
 */
export function openingTip(level: Node, solution: Solution, words: (move: string) => Solution): Node {
  const changed = new Set<string>();
  const opening: Step[] = [];
  for (const move of solution) {
    const [, from, to] = (typeof move === 'string' && /^(\d+)(?:\.\d+)?>(\d+)$/.exec(move)) || [];
    if (!from) continue;
    const isDragged = opening[0]?.taps === 0;
    if (isDragged && (changed.has(from) || opening.length === most)) break;
    changed.add(to);
    opening.push(...joined(stepsOf(words(move as string))));
  }
  return stepsPicture(level, opening);
}
