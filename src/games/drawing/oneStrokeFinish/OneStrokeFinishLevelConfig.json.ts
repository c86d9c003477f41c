/*
 * Describes the game for the catalogue: title, icon, task and the records of levels 55001 to
 * 55005, of which only level 3 carries a `push` entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const OneStrokeFinishLevelConfigJson = levelRecords({ folder: 'oneStrokeFinish' }, '55001-55005', (level) =>
  level === 3 ? { push: GameTypeDef.OneStrokeFinish } : {},
);

export default {
  gameType: 66,
  title: '一笔画完',
  icon: ['mint', 'star', 'pencil'],
  config: OneStrokeFinishLevelConfigJson,
  task: '一笔连完虚线，不能重复',
} satisfies GameList;
