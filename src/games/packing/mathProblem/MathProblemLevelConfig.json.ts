import { levelRecords } from '../../../flow/levelRecords';

export const MathProblemLevelConfigJson = levelRecords({ folder: 'mathProblem' }, '82001-82160');

export default { gameType: 99, config: MathProblemLevelConfigJson };
