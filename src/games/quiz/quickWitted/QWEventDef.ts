/**
 * Names the events through which touch, rope, ladder, climber and camera start each other's turns.
 */
export const QWEventDef = {
  ReleaseLadder: 'ReleaseLadder',
  PlayerClimb: 'PlayerClimb',
  PlayerClimbFinish: 'PlayerClimbFinish',
  SyncLadderPos: 'SyncLadderPos',
  OrignalMoveFinish: 'OrignalMoveFinish',
} as const;
