/** How a classic game has ended. */
export enum GAME_RESULT {
  NULL = 0,
  SUCCESS = 1,
  FAILED = 2,
}

export enum SWITCH {
  OFF = 0,
  ON = 1,
}

export const Common_Data = { GAME_RESULT, SWITCH };
