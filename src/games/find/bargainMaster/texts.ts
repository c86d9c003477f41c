/*
 * Builds a level's wording: praise for a win, and a task line that counts the flaws and ends in
 * the level's own lesson or else a general hint.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['老板都快哭了！', '一分冤枉钱也没花！', '不愧是砍价大师！'];
/** Where something new comes. */
const lessons: Record<number, string> = {
  2: '会逃的要追',
  3: '太小的双击',
  4: '补丁反复扫',
  5: '好零件别双击',
};

export const texts: LevelWords<{ flaws: readonly unknown[]; parts?: unknown }> = (level, _prefabId, board) => {
  const { flaws, parts } = board;
  return {
    successTip: praise,
    task: `找出${flaws.length}处毛病，${lessons[level] ?? (parts ? '好东西别双击' : '再成交')}`,
    gameTip: '',
  };
};
