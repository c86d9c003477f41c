import { levelRecords } from '../../../flow/levelRecords';

export const EliminateRescueLevelConfigJson = levelRecords({ folder: 'eliminateRescue' }, '40001-40045');

export default { gameType: 50, config: EliminateRescueLevelConfigJson };
