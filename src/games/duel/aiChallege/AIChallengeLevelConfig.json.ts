/*
 * Lists stages 1 to 12 as the records of game type 117, under the bundle's own name.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const AIChallengeLevelConfigJson = stageRecords({ folder: 'aIChallenge', bundle: 'bundleAIChallenge' }, '1-12');

export default {
  gameType: 117,
  icon: ['grape', 'chess-pawn', 'robot'],
  isLoop: true,
  config: AIChallengeLevelConfigJson,
} satisfies GameList;
