import { levelRecords } from '../../../flow/levelRecords';

export const KingLineLevelConfigJson = levelRecords({ folder: 'kingLine' }, '57011-57050');

export default { gameType: 130, config: KingLineLevelConfigJson };
