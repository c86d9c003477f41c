import { levelRecords } from '../../../flow/levelRecords';

export const MergeBattleLevelConfigJson = levelRecords({ folder: 'mergeBattle' }, '212501-212520');

export default { gameType: 125, config: MergeBattleLevelConfigJson };
