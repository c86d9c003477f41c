/*
 * Lists the levels of the game and gives them one common task. The maker pairs its plans with this
 * order, so 98005 comes first and gets plan 1.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const LineCircuitLevelConfigJson = levelRecords(
  { folder: 'lineCircuit' },
  '98005,98001-98004,98006-98010,98012,98011,98013-98021',
  () => ({ task: '连接同色电池和灯泡，别交叉' }),
);

export default {
  gameType: 136,
  title: '连通电路',
  icon: ['sun', 'high-voltage', 'light-bulb'],
  config: LineCircuitLevelConfigJson,
} satisfies GameList;
