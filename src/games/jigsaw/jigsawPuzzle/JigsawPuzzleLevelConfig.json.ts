/*
 * Lists the picture puzzle's levels for the catalogue, with its icon and task.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/**
 * The function adds fields for certain ids only; spreading `false` adds none, so other ids get an
 * empty object.
 */
export const JigsawPuzzleLevelConfigJson = levelRecords(
  { folder: 'jigsawPuzzle' },
  '24001-24175,24181-24185,24176-24180,24186-24190',
  (_, prefabId) => ({
    ...([24001, 24007, 24014, 24101].includes(prefabId) && { push: 16 }),
    ...(prefabId >= 24176 && prefabId <= 24180 && { gameType: 16 }),
  }),
);

export default {
  gameType: 16,
  icon: ['mint', 'puzzle-piece', 'panda'],
  config: JigsawPuzzleLevelConfigJson,
  task: '拖动图块，把图案拼完整',
} satisfies GameList;
