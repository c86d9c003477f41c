import { type Node, stage } from '../../src/engine';
import { LevelOutcome } from '../../src/flow/rules/LevelOutcome';

/** Seconds: between two looks, until the display over a level is in its place, and the longest entrance. */
const [glance, soonest, latest] = [0.25, 1, 6];

/** How many nodes have come or changed since the last call. */
function changesIn(root: Node): () => number {
  const seen = new Map<Node, string>();
  const count = (one: Node): number => {
    if (!one.active) return 0;
    const look = [one.x, one.y, one.angle, 100 * one.scaleX, 100 * one.scaleY, one.opacity].map(Math.round).join();
    const own = seen.get(one) === look ? 0 : 1;
    seen.set(one, look);
    return one.children.reduce((sum, child) => sum + count(child), own);
  };
  return () => count(root);
}

/**
 * Lets a level that has just begun run, and answers after how many seconds its entrance was over. Figures breathe and
 * hands point for ever, so rest is when no more moves than does in the end.
 */
export function secondsToRest(level: Node): number {
  const changes = changesIn(level);
  const moved: number[] = [];
  while (moved.length * glance < latest) {
    stage.run(glance);
    // A level that ends by itself is seen best before anything has happened.
    if (LevelOutcome.isDecided) return Math.min(soonest, (moved.length * glance) / 2);
    moved.push(changes());
  }
  const usual = Math.max(...moved.slice(-2 / glance));
  const lastBusy = moved.map((count) => count > 1.2 * usual).lastIndexOf(true);
  return Math.max(soonest, (lastBusy + 2) * glance);
}
