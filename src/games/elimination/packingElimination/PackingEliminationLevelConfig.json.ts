/*
 * Builds the stage records for stages 1-10 and wraps them, with type number, icons and loop flag,
 * in a catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PackingEliminationLevelConfigJson = stageRecords(
  { folder: 'packingElimination', bundle: 'bundlePackingElimination' },
  '1-10',
);

export default {
  gameType: 133,
  icon: ['peach', 'teddy-bear', 'package'],
  isLoop: true,
  config: PackingEliminationLevelConfigJson,
} satisfies GameList;
