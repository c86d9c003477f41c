import type { Node } from '../../engine';
import { type Step, stepMarks } from './solutionMarks';
import { asWay, solvedTip } from './tipPicture';

/** A small copy of a level in which its pieces go along with the steps, which name them by their place in the list. */
export function movingTip(level: Node, pieces: readonly Node[], steps: readonly Step[]): Node {
  const tip = solvedTip(level, (copyOf) => copyOf(level).add(stepMarks(steps, undefined, pieces.map(copyOf))));
  return steps.length > 1 ? asWay(tip) : tip;
}
