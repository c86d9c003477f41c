/**
 * Places on which the level, its solutions and tests agree.
 */
export const board = { y: -262, width: 702, height: 480 };
export const zonesY = 130;
/**
 * Gives -238, 0 and 238.
 */
export const zoneX = (i: number) => 238 * (i - 1);
