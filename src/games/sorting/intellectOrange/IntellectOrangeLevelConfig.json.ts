import { levelRecords } from '../../../flow/levelRecords';

export const IntellectOrangeLevelConfigJson = levelRecords({ folder: 'intellectOrange' }, '202801-202810');

export default { gameType: 28, config: IntellectOrangeLevelConfigJson };
