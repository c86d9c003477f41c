/*
 * Declares the looping game type 0, whose stage records are built from a list of board pairs.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MainScrewConfig = stageRecords(
  { folder: 'screw', bundle: 'bundleScrew' },
  '21+32,23+4,25+2,27+38,29+10,11+26,3+36,19-20,5-6,3+22,7-8,17+24,9+34,11-12,15+28,13-14,5+30,15-16',
);

export default {
  gameType: 0,
  icon: ['peach', '=board', 'panda'],
  isLoop: true,
  config: MainScrewConfig,
} satisfies GameList;
