import { levelRecords } from '../../../flow/levelRecords';

export const ReachTheTopLevelConfigJson = levelRecords({ folder: 'reachTheTop' }, '103001-103010');

export default { gameType: 177, config: ReachTheTopLevelConfigJson };
