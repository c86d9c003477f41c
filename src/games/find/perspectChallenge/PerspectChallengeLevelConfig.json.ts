import { levelRecords } from '../../../flow/levelRecords';

export const PerspectChallengeLevelConfigJson = levelRecords({ folder: 'perspectChallenge' }, '37001-37020');

export default { gameType: 41, config: PerspectChallengeLevelConfigJson };
