import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { cutAnswer, type PavingLevel } from '../common/paving/level';

const praises = ['球进啦！', '神来一球！', '好球！', '球路真漂亮！', '一击即中！'];
/** The first levels show their cuts as a picture. */
const pictured = 5;

export const texts: LevelWords<PavingLevel> = (level, prefabId, board) => ({
  successTip: praises[prefabId % praises.length],
  gameTip: level > pictured ? '照着下方缺口的形状，切割上方的土层。' : '',
  ...cutAnswer(board),
});
