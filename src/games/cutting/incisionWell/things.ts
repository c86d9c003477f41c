export const board = { y: -236, width: 702, height: 530 };
export const scalesY = 186;
/** The two places on the pan. */
export const places = [
  [30, scalesY],
  [226, scalesY],
] as const;
