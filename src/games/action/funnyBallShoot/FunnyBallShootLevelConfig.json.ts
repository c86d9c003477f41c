/*
 * Describes the game for the catalogue; its level records come from one range of numbers, and the
 * maker reads them by index.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FunnyBallShootLevelConfigJson = levelRecords({ folder: 'funnyBallShoot' }, '202401-202410');

export default {
  gameType: 24,
  title: '趣味投篮',
  icon: ['peach', 'basketball', 'bear'],
  config: FunnyBallShootLevelConfigJson,
  task: '只有一球，反弹投进篮筐',
} satisfies GameList;
