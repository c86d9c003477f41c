/*
 * Lists the dyeing stages for looping game type 122. The ranges are not ascending: 43-46, for one,
 * stand after 83-98.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const DyeingLevelConfigJson = stageRecords(
  { folder: 'dyeing', bundle: 'bundleDyeing' },
  '1-30,35-42,47-62,67-78,83-98,43-46,31-34,79-82,63-66,99-106',
);

export default {
  gameType: 122,
  icon: ['berry', 'artist-palette', 'butterfly'],
  isLoop: true,
  config: DyeingLevelConfigJson,
} satisfies GameList;
