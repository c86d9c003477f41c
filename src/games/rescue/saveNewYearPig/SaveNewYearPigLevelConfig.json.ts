import { levelRecords } from '../../../flow/levelRecords';

export const SaveNewYearPigLevelConfigJson = levelRecords({ folder: 'saveNewYearPig' }, '33001-33010');

export default { gameType: 37, config: SaveNewYearPigLevelConfigJson };
