import { stageRecords } from '../../../flow/levelRecords';

export const PutOutNailLevelConfigJson = stageRecords({ folder: 'putOutNail', bundle: 'bundlePutOutNail' }, '1-10');

export default { gameType: 144, config: PutOutNailLevelConfigJson };
