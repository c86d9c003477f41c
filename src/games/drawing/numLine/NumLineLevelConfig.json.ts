import { levelRecords } from '../../../flow/levelRecords';

export const NumLineLevelConfigJson = levelRecords({ folder: 'numLine' }, '217301-217320');

export default { gameType: 173, config: NumLineLevelConfigJson };
