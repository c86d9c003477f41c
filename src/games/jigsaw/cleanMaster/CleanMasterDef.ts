import type { Node } from '../../../engine';

export const itemCollier = 'itemCollier';
/** An item is gone. */
export const checkWin = 'checkWin';

/** Two parts have touched; a tag of 0 is none. */
export interface ItemContact {
  selfNode: Node;
  otherNode: Node;
  selfTag: number;
  otherTag: number;
}
