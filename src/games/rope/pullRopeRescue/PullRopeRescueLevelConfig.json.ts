import { levelRecords } from '../../../flow/levelRecords';

export const PullRopeRescueLevelConfigJson = levelRecords({ folder: 'pullRopeRescue' }, '83001-83025');

export default { gameType: 100, config: PullRopeRescueLevelConfigJson };
