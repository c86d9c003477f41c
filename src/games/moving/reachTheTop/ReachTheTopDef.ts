export enum ReachTheTopSpeedType {
  Velocity,
  Acceleration,
}

/** One phase of a block's motion. */
export interface ReachTheTopSpeedInfo {
  speedType: ReachTheTopSpeedType;
  /** The speed along x, or what is added to it in a second. */
  num: number;
  /** Seconds until the next phase. */
  time: number;
}

export enum ReachTheTopRoleState {
  Idel,
  Jump,
  Fall,
  ReadyFall,
  Collide,
  Win,
}

export const ReachTheTopEvent = {
  /** The figure has come to rest after a jump. */
  onFallDown: 'onFallDown',
} as const;

export const blockSize = { width: 200, height: 66 };
/** How far from the middle blocks wait, out of sight. */
export const waitingX = 400;
export const towerWidth = 108;
export const wingWidth = 232;
/** The figure's box reaches below its feet by more than it falls in a step: that is how it feels a floor. */
export const roleBox = { width: 52, height: 112, below: 14 };
/** High enough to wait for a block in the air, and so quick that the next tap seldom comes before the landing. */
export const jump = { jumpSpeed: 800, jumpHeight: 230 };
