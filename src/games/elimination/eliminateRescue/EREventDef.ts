/*
 * Gives event names as literal strings under a common prefix, two plain data shapes for a place
 * and for numbers by key, and three role positions.
 */
import type { Point } from '../../../engine';

export const EREventDef = {
  UpdateRolePos: 'eliminateRescueUpdateRolePos',
  EliminateFinish: 'eliminateRescueEliminateFinish',
  StartEliminate: 'eliminateRescueStartEliminate',
  EndEliminate: 'eliminateRescueEndEliminate',
  UpdateNeedNum: 'eliminateRescueUpdateNeedNum',
} as const;

export interface BoardPlace {
  posInfo: { pos: Point; width: number; height: number };
}
export interface Cleared {
  numInfo: Map<number, number>;
}

export enum ERRolePos {
  Left,
  Up,
  Right,
}
