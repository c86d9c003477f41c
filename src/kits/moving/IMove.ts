/**
 * Names the states a mover switches between, starting at rest.
 */
export enum MoveState {
  Still = 0,
  Moving = 1,
  Pause = 2,
}
