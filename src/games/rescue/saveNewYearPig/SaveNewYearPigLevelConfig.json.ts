/*
 * Lists levels 33001 to 33010 with their folder, icons and task line, and gives the game type as
 * push to levels up to 3.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 37;

export const SaveNewYearPigLevelConfigJson = levelRecords({ folder: 'saveNewYearPig' }, '33001-33010', (level) =>
  level <= 3 ? { push: gameType } : {},
);

export default {
  gameType,
  icon: ['berry', 'firecracker', 'pig-face'],
  config: SaveNewYearPigLevelConfigJson,
  task: '摆好栅栏，别让屠夫抓到猪',
} satisfies GameList;
