/*
 * Lists the 180 level ids of the rope game, together with its catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/**
 * The order of the ranges matters, because the callback goes by level number: counted from 1,
 * levels 156 to 175 are 23601-23610, 23581, 23587-23590 and 23621-23625. Inserting ids earlier
 * would shift them.
 */
export const DrawACircleLevelConfig = levelRecords(
  { folder: 'drawACircle' },
  '23461-23530,23201-23210,23531-23550,23556-23565,23571-23580,23582-23586,23591-23600,23611-23620,23626-23635,23601-23610,23581,23587-23590,23621-23625,23636-23640',
  (level) => (level >= 156 && level <= 175 ? { gameType: 72 } : {}),
);

export default {
  gameType: 72,
  title: '画圈圈',
  icon: ['leaf', 'pencil', 'carrot'],
  config: DrawACircleLevelConfig,
  task: '画绳圈住想要的东西',
} satisfies GameList;
