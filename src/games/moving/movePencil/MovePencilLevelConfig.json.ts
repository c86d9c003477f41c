/*
 * Describes the pencil game for the catalogue: stages 1 to 6 with one shared task text, in a
 * bundle of their own.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MovePencilLevelConfigJson = stageRecords(
  { folder: 'movePencil', bundle: 'bundleMovePencil' },
  '1-6',
  () => ({ task: '点铅笔或夹子，移走所有铅笔' }),
);

export default {
  gameType: 116,
  icon: ['sun', 'pencil', 'paintbrush'],
  isLoop: true,
  config: MovePencilLevelConfigJson,
} satisfies GameList;
