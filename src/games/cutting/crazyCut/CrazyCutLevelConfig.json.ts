import { stageRecords } from '../../../flow/catalogue/levelRecords';

export const CrazyCutLevelConfigJson = stageRecords({ folder: 'crazyCut', bundle: 'bundleCrazyCut' }, '1-20');

export default { gameType: 109, config: CrazyCutLevelConfigJson };
