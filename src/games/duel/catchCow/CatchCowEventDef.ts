import type { Node, Point } from '../../../engine';

export const CatchCowEventDef = {
  CatchCowCheckCatch: 'CatchCowCheckCatch',
  CatchCowShowMiss: 'CatchCowShowMiss',
} as const;

/** A loop that has landed. */
export interface Throw {
  /** In the world. */
  handPolygon: readonly Point[];
  /** How long a caught animal hangs in it. */
  delayHide: number;
  /** The loop's node. */
  target: Node;
  suc: (caught: boolean) => void;
  fail: (caught: boolean) => void;
}
