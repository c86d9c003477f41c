import { levelRecords } from '../../../flow/levelRecords';

export const MoveBlockLevelConfigJson = levelRecords({ folder: 'moveBlock' }, '79001-79005');

export default { gameType: 96, config: MoveBlockLevelConfigJson };
