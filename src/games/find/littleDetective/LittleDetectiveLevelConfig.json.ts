import { levelRecords } from '../../../flow/levelRecords';

export const LittleDetectiveLevelConfigJson = levelRecords({ folder: 'littleDetective' }, '48002-48010');

export default { gameType: 59, config: LittleDetectiveLevelConfigJson };
