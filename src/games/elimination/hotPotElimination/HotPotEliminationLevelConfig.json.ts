import { stageRecords } from '../../../flow/catalogue/levelRecords';

export const HotPotEliminationLevelConfigJson = stageRecords(
  { folder: 'hotPotElimination', bundle: 'bundleHotPotElimination' },
  '1-6',
);

export default { gameType: 140, config: HotPotEliminationLevelConfigJson };
