import { levelRecords } from '../../../flow/levelRecords';

export const TrainGohomeLevelConfigJson = levelRecords({ folder: 'trainGohome' }, '61001-61005');

export default { gameType: 74, config: TrainGohomeLevelConfigJson };
