/*
 * Builds the level list from ranges of ids and names it in the catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/**
 * The ranges give 125 levels, as many as `course` has; `make` pairs both by index.
 */
export const SheepGunLevelConfigJson = levelRecords(
  { folder: 'sheepGun' },
  '18001-18002,18007-18008,18003,18006,18005,18004,18009-18075,18096-18125,18076-18095',
  (level) => (level === 18 || level === 22 ? { push: GameTypeDef.SheepGun } : {}),
);

export default {
  gameType: 10,
  title: '弹射小羊',
  icon: ['leaf', 'water-pistol', '=sheep'],
  config: SheepGunLevelConfigJson,
  task: '只有一发，反弹打中目标',
} satisfies GameList;
