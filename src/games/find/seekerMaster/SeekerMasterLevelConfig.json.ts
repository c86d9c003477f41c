import { levelRecords } from '../../../flow/levelRecords';

export const SeekerMasterLevelConfigJson = levelRecords({ folder: 'seekerMaster' }, '208101-208110');

export default { gameType: 81, config: SeekerMasterLevelConfigJson };
