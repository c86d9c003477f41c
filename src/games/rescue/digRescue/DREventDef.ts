/**
 * Names the event that DRTimeoutSensor dispatches and DigRescueGameLogic listens for.
 */
export const DREventDef = { StartCountDown: 'DRStartCountDown' } as const;
