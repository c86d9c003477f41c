/*
 * Gives every level the same praise, and levels 2, 3 and 6 a task line of their own.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['围得严严实实！', '一根木桩也没钉错！', '猎手只能干瞪眼！', '小动物们安全啦！', '一眼就看出了缺口！'];
const tasks: Record<number, string> = {
  2: '滑动钉一排，再点木槌敲定',
  3: '猎手不会斜着走',
  6: '石板上钉不了木桩',
};

export const texts: LevelWords = (level) => ({
  successTip: praise,
  ...(tasks[level] && { task: tasks[level] }),
});
