/** What cups tell their level. */
export const PourWaterEvent = {
  StartPourWater: 'StartPourWater',
  EndPourWater: 'EndPourWater',
  /** An undo step was saved. */
  UpdateBtn: 'UpdateBtn',
  UpdateColor: 'UpdateColor',
} as const;
