/*
 * Describes the game to the list of games: type number, title, icons, task and the records of
 * levels 51001 to 51005.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FunnyJigsawPuzzleLevelConfigJson = levelRecords({ folder: 'funnyJigsawPuzzle' }, '51001-51005');

export default {
  gameType: 62,
  title: '趣味拼图',
  icon: ['berry', '=piece', 'lion'],
  config: FunnyJigsawPuzzleLevelConfigJson,
  task: '拖动积木，填满所有格子',
} satisfies GameList;
