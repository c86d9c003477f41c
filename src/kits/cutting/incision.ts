import type { Point } from '../../engine';

/** What `EventDef.StartIncision` carries: the two ends of a straight stroke, in the world. */
export interface Incision {
  startPoint: Point;
  endPoint: Point;
}

/** Games whose strokes have corners send their points instead, to be taken in pairs. */
export type IncisionData = Incision | readonly Point[];
