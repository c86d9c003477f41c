export const ResponseCEventDef = {
  LaunchCar: 'ResponseCLaunchCar',
  CarCrossTerminal: 'ResponseCCarCrossTerminal',
} as const;

/** Of the hammer and its nails. */
export const ResponseCEventDef2 = {
  HitStart: 'ResponseCHitStart',
  HitEnd: 'ResponseCHitEnd',
  HitRight: 'ResponseCHitRight',
  HitWrong: 'ResponseCHitWrong',
} as const;

/** The tag of the hammer's collider. */
export const hammerTag = 1;
