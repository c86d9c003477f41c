import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const MysterySolverLevelConfigJson = levelRecords({ folder: 'mysterySolver' }, '66001-66005');

export default { gameType: 79, config: MysterySolverLevelConfigJson };
