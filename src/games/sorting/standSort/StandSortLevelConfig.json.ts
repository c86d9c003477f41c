import { levelRecords } from '../../../flow/levelRecords';

export const StandSortLevelConfigJson = levelRecords({ folder: 'standSort' }, '202701-202710');

export default { gameType: 27, config: StandSortLevelConfigJson };
