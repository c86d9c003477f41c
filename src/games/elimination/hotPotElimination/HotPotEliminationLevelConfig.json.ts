import { stageRecords } from '../../../flow/levelRecords';

export const HotPotEliminationLevelConfigJson = stageRecords(
  { folder: 'hotPotElimination', bundle: 'bundleHotPotElimination' },
  '1-6',
);

export default { gameType: 140, config: HotPotEliminationLevelConfigJson };
