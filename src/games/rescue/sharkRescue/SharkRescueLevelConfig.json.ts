import { levelRecords } from '../../../flow/levelRecords';

export const SharkRescueLevelConfigJson = levelRecords({ folder: 'sharkRescue' }, '201401-201420');

export default { gameType: 14, config: SharkRescueLevelConfigJson };
