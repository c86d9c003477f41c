/** This kind has no levels of its own. */
export const RiverLevelConfigJson: never[] = [];

export default { gameType: 20, config: RiverLevelConfigJson };
