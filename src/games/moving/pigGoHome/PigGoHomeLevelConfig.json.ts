import { levelRecords } from '../../../flow/levelRecords';

export const PigGoHomeLevelConfigJson = levelRecords({ folder: 'pigGoHome' }, '208601-208610');

export default { gameType: 86, config: PigGoHomeLevelConfigJson };
