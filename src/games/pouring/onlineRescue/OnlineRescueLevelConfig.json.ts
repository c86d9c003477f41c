import { levelRecords } from '../../../flow/levelRecords';

export const OnlineRescueLevelConfigJson = levelRecords(
  { folder: 'onlineRescue' },
  '17239-17243,17254-17258,17279-17398',
);

export default { gameType: 29, config: OnlineRescueLevelConfigJson };
