import { levelRecords } from '../../../flow/levelRecords';

export const ConnectPipeLevelConfigJson = levelRecords({ folder: 'connectPipe' }, '32001');

export default { gameType: 33, config: ConnectPipeLevelConfigJson };
