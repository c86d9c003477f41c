import { levelRecords } from '../../../flow/levelRecords';

export const RiverChallengeLevelConfigJson = levelRecords(
  { folder: 'riverChallenge' },
  '34047-34126,34132-34136,34127-34131,34142-34146',
);

export default { gameType: 38, config: RiverChallengeLevelConfigJson };
