import { levelRecords } from '../../../flow/levelRecords';

export const PeekabooLevelConfigJson = levelRecords({ folder: 'peekaboo' }, '49001-49060');

export default { gameType: 60, config: PeekabooLevelConfigJson };
