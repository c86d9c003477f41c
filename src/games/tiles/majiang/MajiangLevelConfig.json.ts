import { stageRecords } from '../../../flow/levelRecords';

export const MajiangLevelConfigJson = stageRecords({ folder: 'Majiang', bundle: 'bundleMajiang' }, '1');

export default { gameType: 134, config: MajiangLevelConfigJson };
