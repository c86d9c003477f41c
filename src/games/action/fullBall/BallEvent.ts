export const BallEvent = {
  CheckBtnHamer: 'CheckBtnHamer',
  UseHamer: 'UseHamer',
  NoUseHamer: 'NoUseHamer',
  /** A drop has hit something for the first time; with its weight. */
  Landed: 'BallLanded',
} as const;
