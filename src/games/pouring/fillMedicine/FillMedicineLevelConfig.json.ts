import { levelRecords } from '../../../flow/levelRecords';

export const FillMedicineLevelConfigJson = levelRecords({ folder: 'fillMedicine' }, '11001-11020');

export default { gameType: 3, config: FillMedicineLevelConfigJson };
