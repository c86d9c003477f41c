import { levelRecords } from '../../../flow/levelRecords';

export const OneStrokeFinishLevelConfigJson = levelRecords({ folder: 'oneStrokeFinish' }, '55001-55005');

export default { gameType: 66, config: OneStrokeFinishLevelConfigJson };
