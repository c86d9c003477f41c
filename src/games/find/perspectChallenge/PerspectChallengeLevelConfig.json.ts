/*
 * Lists the levels 37001 to 37020 for the catalogue, with a `push` of 73 that level 4 alone
 * carries.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PerspectChallengeLevelConfigJson = levelRecords({ folder: 'perspectChallenge' }, '37001-37020', (level) =>
  level === 4 ? { push: 73 } : {},
);

export default {
  gameType: 41,
  title: '透视挑战',
  icon: ['sky', 'magnifying-glass-tilted-left', 'wrapped-gift'],
  config: PerspectChallengeLevelConfigJson,
} satisfies GameList;
