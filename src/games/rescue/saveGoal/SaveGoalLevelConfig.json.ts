import { levelRecords } from '../../../flow/levelRecords';

export const SaveGoalLevelConfigJson = levelRecords({ folder: 'saveGoal' }, '81001');

export default { gameType: 98, config: SaveGoalLevelConfigJson };
