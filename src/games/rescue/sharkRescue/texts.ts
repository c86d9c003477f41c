/*
 * Gives every level the same praise; a whale shark's task is spread last, so it replaces the one
 * for rising.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { SharkLevel } from './level';

const praise = [
  '成功逃出鲨鱼群！',
  '好险，一口也没咬到！',
  '你是最棒的小船长！',
  '鲨鱼都被你绕晕啦！',
  '又一次平安返航！',
];

export const texts: LevelWords<SharkLevel> = (_level, _prefabId, { rises, blocks }) => ({
  successTip: praise,
  ...(rises && { task: '推开鲨鱼，让潜水艇浮上去' }),
  ...(blocks.some(([, , , kind]) => kind === 'whale') && { task: '鲸鲨有两格宽，给它留够地方' }),
});
