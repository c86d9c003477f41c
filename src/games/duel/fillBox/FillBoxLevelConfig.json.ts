import { levelRecords } from '../../../flow/levelRecords';

export const FillBoxLevelConfigJson = levelRecords(
  { folder: 'fillBox' },
  '47030,47049-47095,47030,47096-47119,47130-47139,47125-47129',
);

export default { gameType: 58, config: FillBoxLevelConfigJson };
