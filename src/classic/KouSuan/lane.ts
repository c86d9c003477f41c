/** Where a racer's bar begins, and how long it is. The face that runs along it stays clear of the numbers. */
export const lane = { left: -326, length: 480 } as const;
