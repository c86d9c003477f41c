/*
 * Lists the levels of this game for the catalogue, with extra fields for some of them.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { type LevelTexts, levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 67;

const texts: LevelTexts = (level) => ({
  ...([1, 2, 3, 5, 14].includes(level) && { push: gameType }),
  // These also stand in a festival list.
  ...(level > 140 && { gameType }),
});

/**
 * Counted along this list, 75 + 60 + 5 makes 140, so levels above 140 are 56141-56145; reordering
 * would shift them.
 */
export const BurnBrainLevelConfigJson = levelRecords(
  { folder: 'burnBrain' },
  '56001-56075,56081-56140,56146-56150,56141-56145',
  texts,
);

export default {
  gameType,
  icon: ['berry', 'tiger-face', 'pig-face'],
  config: BurnBrainLevelConfigJson,
  task: '甩开追兵，逃回家里',
} satisfies GameList;
