/*
 * Lists levels 99001 to 99005 and describes the game's entry, with its type, icons and task text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BlockCollideLevelConfigJson = levelRecords({ folder: 'blockCollide' }, '99001-99005');

export default {
  gameType: 150,
  icon: ['sun', 'cat-face', 'dog-face'],
  config: BlockCollideLevelConfigJson,
  task: '拖动积木，让小动物碰到一起',
} satisfies GameList;
