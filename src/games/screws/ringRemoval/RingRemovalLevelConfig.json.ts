import { levelRecords } from '../../../flow/levelRecords';

export const RingRemovalLevelConfigJson = levelRecords({ folder: 'ringRemoval' }, '68001-68035');

export default { gameType: 82, config: RingRemovalLevelConfigJson };
