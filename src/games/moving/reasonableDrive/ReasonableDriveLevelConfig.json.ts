import { levelRecords } from '../../../flow/levelRecords';

export const ReasonableDriveLevelConfigJson = levelRecords({ folder: 'reasonableDrive' }, '85001');

export default { gameType: 102, config: ReasonableDriveLevelConfigJson };
