/*
 * Names the event that uncovers a cup and shapes what it carries.
 */
import type { Node, Picture } from '../../../engine';

export const BSEventDef = { ExecuteRubHandle: 'BSExecuteRubHandle' } as const;

/** What a cover hides. */
export interface Behind {
  behindId: number;
  behindSpr: Picture;
}

export interface RubHandle {
  target: Node;
  /**
   * An index into the cup's list of handlers.
   */
  type: number;
  data: Behind;
}
