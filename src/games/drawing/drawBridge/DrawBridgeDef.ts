import type { Node, Point } from '../../../engine';

export enum DrawBridgeMode {
  Normal,
  DragFrom,
  DragTarget,
  TurnDir,
  Cloud,
  DragPlane,
}

/** A floor that a swipe pulls out. */
export interface DrawBridgePlaneInfo {
  plane: Node;
  dirX: 1 | -1;
  dragedWidth: number;
  /** Where the lamb drops while this floor is not out. */
  failMovePath: readonly Point[];
  isDraged?: boolean;
}

/** What one finger does from its touch to its release; places are in the world. */
export interface Gesture {
  move?(location: Point): void;
  end?(location: Point): void;
  /** In place of `end`, when something has come over the finger. */
  drop?(): void;
}
