import { levelRecords } from '../../../flow/levelRecords';

export const DigRescueLevelConfigJson = levelRecords({ folder: 'digRescue' }, '59001-59005');

export default { gameType: 90, config: DigRescueLevelConfigJson };
