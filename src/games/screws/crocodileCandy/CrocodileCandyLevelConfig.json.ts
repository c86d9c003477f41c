import { levelRecords } from '../../../flow/levelRecords';

export const CrocodileCandyLevelConfigJson = levelRecords({ folder: 'crocodileCandy' }, '14001-14035');

export default { gameType: 6, config: CrocodileCandyLevelConfigJson };
