/*
 * Names the events that link board, drag control, stack and game logic, with their data.
 */
import type { Node, Point } from '../../../engine';

export const NeighbourEventDef = {
  NeighbourDragEnd: 'reasonablePlanningDragEnd',
  NeighbourAddItem: 'reasonablePlanningAddItem',
  NeighbourAttack: 'reasonablePlanningAttack',
  NeighbourBlockInputActive: 'reasonablePlanningBlockInputActive',
} as const;

export interface DragEnd {
  worldPos: Point;
  target: Node;
  suc: () => void;
  fail: () => void;
}

/**
 * Testing addSuc narrows the type: a place, an index and checkWin exist just on success. No target
 * means that a tap asked for the seat.
 */
export type AddItem =
  { addSuc: false } | { addSuc: true; worldPos: Point; index: number; target?: Node; checkWin: () => boolean };

export interface Attack {
  startIndex: number;
  endIndex: number;
}
