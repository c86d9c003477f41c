import { levelRecords } from '../../../flow/levelRecords';

export const BurnBrainLevelConfigJson = levelRecords(
  { folder: 'burnBrain' },
  '56001-56075,56081-56140,56146-56150,56141-56145',
);

export default { gameType: 67, config: BurnBrainLevelConfigJson };
