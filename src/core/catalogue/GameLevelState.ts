/** One level as the selection windows show it. */
export enum GameLevelState {
  Lock = 0,
  Unlock = 1,
  Finished = 2,
}
