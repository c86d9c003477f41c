import { stageRecords } from '../../../flow/levelRecords';

export const MovePencilLevelConfigJson = stageRecords({ folder: 'movePencil', bundle: 'bundleMovePencil' }, '1-6');

export default { gameType: 116, config: MovePencilLevelConfigJson };
