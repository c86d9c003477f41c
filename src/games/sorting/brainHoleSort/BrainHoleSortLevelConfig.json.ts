import { levelRecords } from '../../../flow/levelRecords';

export const BrainHoleSortLevelConfigJson = levelRecords({ folder: 'brainHoleSort' }, '26001-26165');

export default { gameType: 18, config: BrainHoleSortLevelConfigJson };
