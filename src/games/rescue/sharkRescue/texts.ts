import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = [
  '成功逃出鲨鱼群！',
  '好险，一口也没咬到！',
  '你是最棒的小船长！',
  '鲨鱼都被你绕晕啦！',
  '又一次平安返航！',
];

export const texts: LevelWords = () => ({ successTip: praise });
