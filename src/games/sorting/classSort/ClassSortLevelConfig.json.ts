import { levelRecords } from '../../../flow/levelRecords';

export const ClassSortLevelConfigJson = levelRecords({ folder: 'classSort' }, '26601-26660');

export default { gameType: 25, config: ClassSortLevelConfigJson };
