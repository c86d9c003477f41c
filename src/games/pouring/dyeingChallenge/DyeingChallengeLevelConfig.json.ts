import { levelRecords } from '../../../flow/levelRecords';

export const DyeingChallengeLevelConfigJson = levelRecords(
  { folder: 'dyeingChallenge' },
  '43001-43065,43956-43960,43066-43080',
);

export default { gameType: 54, config: DyeingChallengeLevelConfigJson };
