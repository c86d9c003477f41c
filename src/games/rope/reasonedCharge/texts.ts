/*
 * Gives each level its praise and hint, and levels 4 and 6 a task line too.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const tips = [
  '把红色、蓝色插头\n拖进墙上的插座。',
  '先把橙色插头插到墙上，\n再把红色、蓝色插头插进插排。',
  '紫色插头插在最边上，\n红色和绿色插头插在另一头。',
  '把墙上的画拖开，\n后面还藏着一个插座。',
  '先别插插头，把插排向右拉出来，\n再插上三个插头。',
  '双击蓝色插头，拆掉灰色外壳，\n两个插头就都插得下了。',
  '把绿色、紫色充电头\n拖到同色的线头上，再插进插座。',
  '橙色插头插进插座，向左拖动屏幕，\n把蓝色线头插进右边的接口。',
  '绿色充电头接上线，插在插排中间。\n向左拖动屏幕，挪开画，\n插上橙色插头。',
];
const tasks: Record<number, string> = { 4: '还有一个插座在哪里？', 6: '太宽了？双击试试' };

/**
 * Levels count from 1, so level 1 reads tips[0]; spreading undefined adds no task.
 */
export const texts: LevelWords = (level) => ({
  successTip: ['电量满满！', '每部手机都有电啦！', '这接法真巧！'],
  gameTip: tips[level - 1],
  ...(tasks[level] && { task: tasks[level] }),
});
