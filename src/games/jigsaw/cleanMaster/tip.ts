/*
 * Turns the solution's tap words into an animated tip in which each tapped item fades out in turn,
 * and frames it round the items' parent.
 */
import type { Node } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { spotOf } from '../../../kits/replay/spotOf';
import { movingTip } from '../../../kits/tips/movingTip';
import { closeUp } from '../../../kits/tips/tipPicture';
import { touchWord } from '../common/table/Table';
import { CMItemLogic } from './CMItemLogic';
import type { CleanStage } from './things';

/** The taps one after the other; who has been tapped is gone. */
export function cleanTip(level: Node, { solution = [] }: CleanStage & Solved): Node {
  const items = level.all(CMItemLogic).map(({ node }) => node);
  const steps = solution.map((move) => {
    // A word that no item bears gives −1, so the solution has to be one for this very level.
    const piece = items.findIndex((item) => touchWord(item) === move);
    return { ways: [[spotOf(items[piece])]], taps: 1, settles: [{ piece, to: { opacity: 0 } }] };
  });
  const floor = items[0].parent!;
  const rule = floor.parent!.child('rule');
  // The rule is switched off in the tip's copy, not in the level itself.
  const tip = movingTip(level, items, steps, (copyOf) => {
    if (rule) copyOf(rule).active = false;
  });
  return closeUp(tip, level, floor);
}
