import { stageRecords } from '../../../flow/catalogue/levelRecords';

export const MajiangLevelConfigJson = stageRecords({ folder: 'Majiang', bundle: 'bundleMajiang' }, '1');

export default { gameType: 134, config: MajiangLevelConfigJson };
