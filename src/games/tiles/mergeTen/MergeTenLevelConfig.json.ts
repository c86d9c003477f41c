import { levelRecords } from '../../../flow/levelRecords';

export const MergeTenLevelConfigJson = levelRecords({ folder: 'mergeTen', bundle: 'bundleMergeTen' }, '1');

export default { gameType: 145, config: MergeTenLevelConfigJson };
