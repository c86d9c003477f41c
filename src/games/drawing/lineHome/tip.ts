/*
 * Turns the level's stored solution into a picture of its steps, tinting each step like the walker
 * nearest to the point where its first way begins.
 */
import type { Node } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';
import { stepsOf } from '../../../kits/tips/solutionMarks';
import { stepsPicture } from '../../../kits/tips/tipPicture';
import { animals } from './art';
import type { LineHomeLevel } from './level';

/** Each way in the colour in which its walker's line is drawn. */
export function homeTip(level: Node, { walkers, solution = [] }: LineHomeLevel & Solved): Node {
  const colourAt = ([x, y]: Spot) => {
    const away = walkers.map(({ at }) => Math.hypot(at[0] - x, at[1] - y));
    const nearest = Math.min(...away);
    // A step that begins 140 or more from every walker belongs to nobody's line and stays without
    // a colour.
    return nearest < 140 ? animals[walkers[away.indexOf(nearest)].who].colour : undefined;
  };
  return stepsPicture(
    level,
    stepsOf(solution).map((step) => ({ ...step, colour: colourAt(step.ways[0][0]) })),
  );
}
