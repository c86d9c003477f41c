/*
 * Names the events that ChainDrag sends when an item is taken and let go.
 */
import type { Node, Point } from '../../../../engine';

export const BrainHoleSortGameEvent = {
  TouchNodeStart: 'brainHoleSortTouchNodeStart',
  TouchNodeEnd: 'brainHoleSortTouchNodeEnd',
} as const;

export interface ItemTouch {
  touchNode: Node;
  /** The finger, in the world. */
  wordPos: Point;
}
