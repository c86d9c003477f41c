import { stageRecords } from '../../../flow/levelRecords';

export const CarSortLevelConfigJson = stageRecords({ folder: 'carSort', bundle: 'bundleCarSort' }, '1-10');

export default { gameType: 152, config: CarSortLevelConfigJson };
