import { levelRecords } from '../../../flow/levelRecords';

export const CirclePuzzleLevelConfigJson = levelRecords({ folder: 'circlePuzzle' }, '76001-76010');

export default { gameType: 93, config: CirclePuzzleLevelConfigJson };
