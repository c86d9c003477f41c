/*
 * Turns a level's solution into steps for the moving tip: one for each turn, with the finger's
 * way, the ring's new angle and whatever fades out afterwards. The solution and the free clasps
 * must follow the order of the holders, since both are used up in that order.
 */
import type { Node } from '../../../engine';
import { movingTip } from '../../../kits/tips/movingTip';
import type { Step } from '../../../kits/tips/solutionMarks';
import { readTurn, turnWay } from './level';
import { RRRingNodeLogic } from './RRRingNodeLogic';
import { type RingLevel, turnBetween } from './things';

/** The turns one after the other: the rings go along with the finger, and leave once nothing holds them. */
export function ringTipPicture(level: Node, { rings, holders, solution }: RingLevel): Node {
  const logics = level.all(RRRingNodeLogic);
  const ringNodes = rings.map((_, i) => logics.find(({ node }) => node.child(`ring${i}`))!.node);
  const clasps = logics.filter(({ isLockCatch }) => isLockCatch).map(({ node }) => node);
  const animals = rings.flatMap((_, i) => ringNodes[i].parent!.child('动物Spine') ?? []);
  // Rings come first, so a ring's number is also its place among the pieces.
  const pieces = [...ringNodes, ...clasps, ...animals];
  const angles = rings.map(({ angle }) => angle);
  /** The rings that hang together in each holder. */
  const held = holders.map(({ owner, grips }) => new Set([owner, ...grips.map(([ring]) => ring)]));
  const turns = solution.map(readTurn);
  let opened = 0;
  const steps = holders.flatMap(({ owner, grips }, h) => {
    const count = new Set(grips.map(([ring]) => ring)).size;
    return turns.splice(0, count).map(([ring, to], i): Step => {
      const from = angles[ring];
      // The shorter way is added, so an angle may pass 180: from 170 to −170 it becomes 190
      // instead of swinging back by 340.
      angles[ring] += turnBetween(from, to);
      const isLast = i === count - 1;
      held[h].delete(ring);
      // The last turn empties the holder, which lets its owner go too.
      if (isLast) held[h].clear();
      const free = [...rings.keys()].filter((one) => !held.some((ones) => ones.has(one)));
      const gone = free.flatMap((one) => [ringNodes[one], animals[one] ?? []].flat());
      if (isLast && owner === undefined) gone.push(clasps[opened++]);
      return {
        ways: [turnWay(level, ringNodes[ring], from, to)],
        taps: 0,
        moves: [{ piece: ring, to: { angle: angles[ring] } }],
        settles: gone.map((one) => ({ piece: pieces.indexOf(one), to: { opacity: 0 } })),
      };
    });
  });
  return movingTip(level, pieces, steps);
}
