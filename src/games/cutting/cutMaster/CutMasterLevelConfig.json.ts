import { levelRecords } from '../../../flow/levelRecords';

export const CutMasterLevelConfigJson = levelRecords({ folder: 'cutMaster' }, '12001-12007');

export default { gameType: 4, config: CutMasterLevelConfigJson };
