import { levelRecords } from '../../../flow/levelRecords';

export const FunnyShotLevelConfigJson = levelRecords({ folder: 'funnyShot' }, '19001-19006');

export default { gameType: 11, config: FunnyShotLevelConfigJson };
