import { levelRecords } from '../../../flow/levelRecords';

export const BargainMasterLevelConfigJson = levelRecords({ folder: 'bargainMaster' }, '207301-207310');

export default { gameType: 73, config: BargainMasterLevelConfigJson };
