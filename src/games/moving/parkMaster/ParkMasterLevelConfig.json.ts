import { levelRecords } from '../../../flow/levelRecords';

export const ParkMasterLevelConfigJson = levelRecords({ folder: 'parkMaster' }, '72001-72006');

export default { gameType: 87, config: ParkMasterLevelConfigJson };
