import { levelRecords } from '../../../flow/levelRecords';

export const TwoPersonGameLevelConfigJson = levelRecords(
  { folder: 'twoPersonGame' },
  '21001-21080,21086-21090,21081-21085',
);

export default { gameType: 13, config: TwoPersonGameLevelConfigJson };
