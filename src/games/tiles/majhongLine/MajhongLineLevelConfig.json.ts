import { stageRecords } from '../../../flow/catalogue/levelRecords';

export const MajhongLineLevelConfigJson = stageRecords({ folder: 'MajhongLine', bundle: 'bundleMajhongLine' }, '1-6');

export default { gameType: 114, config: MajhongLineLevelConfigJson };
