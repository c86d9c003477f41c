import { levelRecords } from '../../../flow/levelRecords';

export const FireFightLevelConfigJson = levelRecords({ folder: 'fireFight' }, '200501-200520');

export default { gameType: 5, config: FireFightLevelConfigJson };
