/*
 * Lists the game of paving a ball's way for the catalogue, with its title, icons, task line and
 * records.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/**
 * The ids skip 30291, so they are not one unbroken run.
 */
export const PavingShotLevelConfigJson = levelRecords({ folder: 'pavingShot' }, '30286-30290,30292-30380');

export default {
  gameType: 68,
  title: '铺路送球',
  icon: ['leaf', 'goal-net', 'soccer-ball'],
  config: PavingShotLevelConfigJson,
  task: '切土铺路，把球送到终点',
} satisfies GameList;
