import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import type { SharkLevel } from './level';

const praise = [
  '成功逃出鲨鱼群！',
  '好险，一口也没咬到！',
  '你是最棒的小船长！',
  '鲨鱼都被你绕晕啦！',
  '又一次平安返航！',
];

export const texts: LevelWords<SharkLevel> = (level, _prefabId, { rises }) => ({
  successTip: praise[(level - 1) % praise.length],
  ...(rises && { task: '推开鲨鱼，让潜水艇浮上去' }),
});
