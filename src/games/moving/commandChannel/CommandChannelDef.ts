import type { Node } from '../../../engine';

export enum CommandChannelTurnArrow {
  Front,
  Left,
  Right,
}

export enum CommandChannelMoveState {
  Stop,
  Move,
  Rotate,
}

export interface CommandChannelArrowInfo {
  arrow: CommandChannelTurnArrow;
  /** What is shown on deck while it is the current one. */
  node: Node;
}

/** The tag of the colliders at which ships turn. */
export const turnMarker = 1;
