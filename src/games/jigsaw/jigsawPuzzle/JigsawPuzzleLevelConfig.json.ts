import { levelRecords } from '../../../flow/levelRecords';

export const JigsawPuzzleLevelConfigJson = levelRecords(
  { folder: 'jigsawPuzzle' },
  '24001-24175,24181-24185,24176-24180,24186-24190',
);

export default { gameType: 16, config: JigsawPuzzleLevelConfigJson };
