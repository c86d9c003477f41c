import { levelRecords } from '../../../flow/levelRecords';

export const HuaRongDaoLevelConfigJson = levelRecords({ folder: 'huaRongDao' }, '102001-102002');

export default { gameType: 172, config: HuaRongDaoLevelConfigJson };
