/** This kind has no levels of its own. */
export const LineMazeLevelConfigJson: never[] = [];

export default { gameType: 8, config: LineMazeLevelConfigJson };
