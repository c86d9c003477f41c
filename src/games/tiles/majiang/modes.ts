export enum mjtype {
  新手模式,
  简单模式,
  困难模式,
  噩梦模式,
}

export interface Mode {
  /** Columns and rows. */
  mapSize: readonly [number, number];
  /** How many faces come twice, four times and six times. */
  pairList: readonly number[];
  /** How many obstacles. */
  hinder: number;
  /** The least and the most equal neighbours that a board is topped up to. */
  adjacentPair: readonly [number, number];
  scaleValue: number;
  /** Earned with each quarter of the board. */
  bonuses: readonly number[];
}

// biome-ignore format: a mode a line
export const modes: readonly Mode[] = [
  { mapSize: [8, 10], pairList: [4, 18], hinder: 0, adjacentPair: [6, 9], scaleValue: 1, bonuses: [0, 0, 0, 0] },
  { mapSize: [8, 10], pairList: [8, 16], hinder: 0, adjacentPair: [5, 7], scaleValue: 1, bonuses: [5, 15, 35, 50] },
  { mapSize: [10, 12], pairList: [0, 18, 8], hinder: 0, adjacentPair: [6, 6], scaleValue: 0.9, bonuses: [6, 20, 40, 60] },
  { mapSize: [10, 12], pairList: [5, 25], hinder: 10, adjacentPair: [6, 6], scaleValue: 0.9, bonuses: [7, 25, 50, 70] },
];

/** The id of what never moves and never pairs. */
export const obstacle = 100;
export const faceCount = 35;
export const [srcPokerWidth, srcPokerHeight] = [62, 79];
