import { levelRecords } from '../../../flow/levelRecords';

export const LabyrinthTreasureLevelConfigJson = levelRecords(
  { folder: 'labyrinthTreasure' },
  '50001-50010,50016-50020,50011-50015,50021-50035',
);

export default { gameType: 61, config: LabyrinthTreasureLevelConfigJson };
