/*
 * Lists the crocodile game for the catalogue, with its type, title, icon and level records, which
 * share one task text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 6;

/**
 * Level 3 alone carries `push`; elsewhere `false` is spread, which adds no field.
 */
export const CrocodileCandyLevelConfigJson = levelRecords({ folder: 'crocodileCandy' }, '14001-14035', (level) => ({
  task: '抽出针，把彩色糖果喂给鳄鱼',
  ...(level === 3 && { push: gameType }),
}));

export default {
  gameType,
  title: '鳄鱼吃糖',
  icon: ['mint', 'lollipop', 'crocodile'],
  config: CrocodileCandyLevelConfigJson,
} satisfies GameList;
