import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/** Levels with a red cell that has to be cracked, and the number on it. */
export const crackedNumbers: Readonly<Record<number, number>> = {
  ...Object.fromEntries([54, 59, 64, 69, 74, 114].map((level) => [level, 20])),
  ...Object.fromEntries([55, 60, 65, 70, 75, 115].map((level) => [level, 18])),
};

function gameTip(level: number): string {
  // The first ones show a picture of the way.
  if (level <= 10) return '';
  const number = crackedNumbers[level];
  return number ? `双击${number}，使其变成普通格子` : '仔细观察，找到正确的路径';
}

/** The first levels have no red cells, and don't speak of them. */
const firstRed = 6;

/** Festival lists borrow levels from here on. */
const firstBorrowed = 106;

export const BrainHoleShiftGridLevelConfigJson = levelRecords(
  { folder: 'brainHoleShiftGrid' },
  '84001-84025,84031,84027-84030,84032-84091,84107-84111,84117-84121,84127-84131,84092-84106,84132-84141',
  (level) => ({
    gameTip: gameTip(level),
    ...(level < firstRed && { task: '一笔走满所有格子' }),
    ...(level === 2 && { push: 101 }),
    ...(level >= firstBorrowed && { gameType: 101 }),
  }),
);

export default {
  gameType: 101,
  icon: ['mint', '=path', 'cat-face'],
  config: BrainHoleShiftGridLevelConfigJson,
  task: '一笔走满格子，红格按步数走',
} satisfies GameList;
