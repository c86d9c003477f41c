import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const UntieRopeRescueLevelConfigJson = levelRecords({ folder: 'untieRopeRescue' }, '70001-70006');

export default { gameType: 85, config: UntieRopeRescueLevelConfigJson };
