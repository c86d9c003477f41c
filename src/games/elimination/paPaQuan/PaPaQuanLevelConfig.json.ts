import { stageRecords } from '../../../flow/levelRecords';

export const PaPaQuanLevelConfigJson = stageRecords({ folder: 'paPaQuan', bundle: 'bundlePaPaQuan' }, '1-10');

export default { gameType: 155, config: PaPaQuanLevelConfigJson };
