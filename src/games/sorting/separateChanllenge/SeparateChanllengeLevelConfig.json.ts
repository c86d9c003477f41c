/*
 * Registers the game in the catalogue as a looping entry, with its stage records built from a
 * folder, a bundle name and a compact string.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const SeparateChanllengeLevelConfigJson = stageRecords(
  { folder: 'separateChanllenge', bundle: 'bundleSeparateChanllenge' },
  '1-2,3+6,5+8,7+4,9-10',
);

export default {
  gameType: 111,
  icon: ['peach', '=discs'],
  isLoop: true,
  config: SeparateChanllengeLevelConfigJson,
} satisfies GameList;
