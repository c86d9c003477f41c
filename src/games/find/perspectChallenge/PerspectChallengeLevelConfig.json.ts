import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const PerspectChallengeLevelConfigJson = levelRecords({ folder: 'perspectChallenge' }, '37001-37020', (level) =>
  level === 4 ? { push: 73 } : {},
);

export default { gameType: 41, config: PerspectChallengeLevelConfigJson };
