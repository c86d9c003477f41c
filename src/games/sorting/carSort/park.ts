/** The car park, in the board's space. The road runs above the lanes, and the exit leads up from it. */
export const posMaxY = 401;
export const laneEntryY = posMaxY - 80;
export const gateX = -80;
export const gateY = 450;
export const exitY = 1000;
/** A lane this near to the gate's x lies right under it. */
export const gateTolerance = 21;
/** The lanes' closed end. */
export const laneEndY = -450;
export const parkWidth = 720;

/** The length of a parking place, in lanes for so many cars. */
export const placeLength = (capacity: number): number => 736 / capacity;
