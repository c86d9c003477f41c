import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const EndgameMasterLevelConfigJson = levelRecords({ folder: 'endgameMaster' }, '54016-54020');

export default { gameType: 65, config: EndgameMasterLevelConfigJson };
