import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const MergeTenLevelConfigJson = levelRecords({ folder: 'mergeTen', bundle: 'bundleMergeTen' }, '1');

export default { gameType: 145, config: MergeTenLevelConfigJson };
