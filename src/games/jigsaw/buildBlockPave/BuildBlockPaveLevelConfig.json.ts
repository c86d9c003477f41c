/*
 * Describes the game to the catalogue by its icon, task and level records; levels 110 to 114 carry
 * a gameType of their own, the rest add nothing.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BuildBlockPaveLevelConfigJson = levelRecords(
  { folder: 'buildBlockPave' },
  '35001-35030,35041-35096,35098,35097,35099-35114,35120-35124,35115-35119,35125-35129',
  (level) => (level >= 110 && level <= 114 ? { gameType: 39 } : {}),
);

export default {
  gameType: 39,
  icon: ['peach', '=piece', 'pig-face'],
  config: BuildBlockPaveLevelConfigJson,
  task: '用积木铺好路，再点出发',
} satisfies GameList;
