import type { Node } from '../../../../engine';
import { ringTip } from '../../../../kits/tips/tipPicture';

/** Rings round what is to be found: those are the cells that hold something. */
export function faultTip(level: Node): Node {
  const faults = level.child('gridNode')!.children.filter(({ children }) => children.length);
  return ringTip(
    level,
    faults.map(({ x, y, width, height }) => ({ x, y, radius: Math.max(width, height) / 2 + 6 })),
  );
}
