import { stageRecords } from '../../../flow/catalogue/levelRecords';

export const CleanMasterLevelConfigJson = stageRecords({ folder: 'cleanMaster', bundle: 'bundleCleanMaster' }, '1-10');

export default { gameType: 147, config: CleanMasterLevelConfigJson, task: '点击吸走杂物，别撞到别的' };
