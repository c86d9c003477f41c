import { levelRecords } from '../../../flow/levelRecords';

export const ConnectPipeLevelConfigJson = levelRecords({ folder: 'connectPipe' }, '32001');

export default { gameType: 33, config: ConnectPipeLevelConfigJson, task: '接好水管，满足每条小鱼' };
