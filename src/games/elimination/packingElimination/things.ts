import type { Point } from '../../../engine';
import type { PEIndexRect } from './Carton';

/** Rows and columns of the boxes, by their id from 1. */
export const shapes = [
  [1, 2],
  [2, 1],
  [2, 2],
  [3, 1],
  [3, 2],
] as const;

export interface PackingEliminationBoxCfg {
  boxPrefabId: number;
  /** In slot order; 0 leaves a slot empty. */
  itemIds: number[];
}
export interface PackingEliminationLevelTargetCfg {
  itemId: number;
  num: number;
}

export interface PackingLevel {
  /** Rows from the top: "." is a cell, "#" a hole. */
  map: string[];
  presets: (PackingEliminationBoxCfg & { column: number; row: number })[];
  levelBoxCfg: number[];
  levelItemCfg: number[];
  startBoxCfgs: PackingEliminationBoxCfg[];
  levelTarget: PackingEliminationLevelTargetCfg[];
  remainStep: number;
  /** Each gives a run of boxes with which the stage can be won without tools. */
  seeds: number[];
}

/** From one cell to the next. */
export const pitch = 120;
export const createNum = 3;
export const dragBoxPosesX = [-200, 0, 200];

/** In the grid's space, whose origin is its middle. */
export const middleOf = (map: readonly string[], rect: PEIndexRect): Point => ({
  x: ((rect.startIndexX + rect.endIndexX - map[0].length + 1) / 2) * pitch,
  y: ((rect.startIndexY + rect.endIndexY - map.length + 1) / 2) * pitch,
});
