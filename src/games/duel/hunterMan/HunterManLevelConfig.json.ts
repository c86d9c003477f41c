/*
 * Turns ranges of prefab numbers into the level list of hunterMan and exports it with its icon,
 * music and task.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { type LevelTexts, levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 127;

/**
 * Levels 95 to 112 carry the gameType themselves; for others, such as 94, spreading false adds
 * nothing.
 */
const texts: LevelTexts = (level) => ({
  // These also stand in festival lists.
  ...(level >= 95 && level <= 112 && { gameType }),
});

export const HunterManLevelConfigJson = levelRecords(
  { folder: 'hunterMan' },
  '92001-92040,92051,92046-92050,92057,92052-92056,92070-92081,92084-92113,92082-92083,92041-92042,92044-92045,92058-92069,92114-92119',
  texts,
);

export default {
  gameType,
  icon: ['mint', 'police-officer', 'ninja'],
  isDefaultBgm: true,
  config: HunterManLevelConfigJson,
  task: '沿着小路围堵，别让对方逃走',
} satisfies GameList;
