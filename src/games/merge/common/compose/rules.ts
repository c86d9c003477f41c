/** What differs between the card game and the tile game in play. Lists go by the position of the next target. */
export interface MergeRules {
  /** Added to the chance of the highest value that is dealt. */
  readonly topBonus: readonly number[];
  /** From this position on a deal is larger and fuller boards get help. */
  readonly largeDealsFrom: number;
  /** Cards more for half-empty boards at the last position before that. */
  readonly bonusBefore?: readonly [min: number, max: number];
  /** Entry j is the weight of j + 1 groups on a board. */
  readonly groupWeights: readonly (readonly number[])[];
}

export const cardRules: MergeRules = {
  topBonus: [0.75, 0.5, 0.1, -0.03, -0.15],
  largeDealsFrom: 3,
  bonusBefore: [18, 32],
  groupWeights: [
    [3, 2],
    [3, 2],
    [2, 3, 1],
    [1, 3, 4],
    [1, 2, 4, 3],
  ],
};

export const tileRules: MergeRules = {
  topBonus: [0.6, 0.33, 0, -0.03, -0.15],
  largeDealsFrom: 2,
  groupWeights: [
    [1, 4],
    [1, 4],
    [1, 3, 2],
    [1, 3, 4],
    [1, 2, 4, 3],
  ],
};
