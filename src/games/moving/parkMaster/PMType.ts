import type { Node } from '../../../engine';

export enum TypeEnum {
  None,
  Hong,
  Huang,
  Zi,
  Lan,
  Lv,
}

export const PMEventDef = {
  /** A car starts driving. */
  RoundStart: 'RoundStart',
  RoundEnd: 'RoundEnd',
  UpdateMoveInfo: 'UpdateMoveInfo',
  UpdateEmptyPoint: 'UpdateEmptyPoint',
} as const;

export interface MoveInfo {
  emptyPoint: number;
  emptyPointNode: Node;
  /** Whether the cars turn to it. */
  isRotation: boolean;
}

export type Link = readonly [point: number, lane: number];

export const carSpeed = 760;
/** Seconds from a car's arrival until the next may start. */
export const settling = 0.3;
