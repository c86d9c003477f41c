import { levelRecords } from '../../../flow/levelRecords';

export const ActionGameLevelConfigJson = levelRecords({ folder: 'actionGame' }, '44001-44010');

export default { gameType: 55, config: ActionGameLevelConfigJson };
