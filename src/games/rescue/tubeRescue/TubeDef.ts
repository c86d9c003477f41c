import type { Solution, Spot } from '../../../kits/replay/solution';

export enum TubeItemInitRotaType {
  None,
  rota_1,
  rota_2,
  rota_3,
  rota_4,
}
/** Straight, or a bend. */
export enum TubeItemType {
  双向,
  四项,
}
export enum TubeItemRotaType {
  不可旋转,
  可旋转1次,
  可任意旋转,
}
export enum TubeOutDirType {
  None,
  Up,
  Left,
  Down,
  Right,
}

/** x is the row from the top, y the column from the left. */
export interface GridPos {
  x: number;
  y: number;
}

export interface Pipe {
  type: TubeItemType;
  rota: TubeItemInitRotaType;
  /** Without it the pipe is fixed to the wall. */
  turns?: TubeItemRotaType;
  /** The number of its cell; without it the pipe lies in the tray. */
  cell?: number;
  /** Where and how the solution lays it. */
  goal?: readonly [cell: number, rota: TubeItemInitRotaType];
}

export interface TubeLevel {
  /** Six rows: "T" is the tap, "#" a stone, ">" and "<" are chutes that fall to that side. */
  wall: readonly string[];
  /** The column under which the tub stands. */
  tub: number;
  pipes: readonly Pipe[];
  place?: number;
  guide?: readonly Spot[];
  idea?: string;
  solution?: Solution;
}

export const side = 6;
export const cellSize = 104;
export const gridTop = 360;
export const trayY = 434;
export const noCell: GridPos = { x: -1, y: -1 };

export const cellSpot = (cell: number): Spot => [
  ((cell % side) - 2.5) * cellSize,
  gridTop - (Math.floor(cell / side) + 0.5) * cellSize,
];

export const inTray = (pipes: readonly Pipe[]) => pipes.filter(({ cell }) => cell === undefined);

export function homeOf(pipe: Pipe, pipes: readonly Pipe[]): Spot {
  if (pipe.cell !== undefined) return cellSpot(pipe.cell);
  const tray = inTray(pipes);
  return [(tray.indexOf(pipe) - (tray.length - 1) / 2) * 114, trayY];
}
