/*
 * Gives a level's words: the same praises for each, and a task only where the level brings
 * something new; elsewhere the key is left out altogether.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praises = ['旗开得胜！', '用兵如神！', '大获全胜！', '势不可挡！'];

/** What is new about a level. */
const tasks: Readonly<Record<number, string>> = {
  2: '隔着空格，也能连起来',
  3: '想一想，从谁开始连？',
  4: '连过的人，可以笔直穿过去',
  5: '连起来数人头，独斗比本领',
  6: '谁能把两队人连起来？',
  7: '先绕开中间的，回头再连他',
  8: '围栏边的人，一个也别漏',
  9: '两队碰不到一起，选哪一队？',
  10: '这回国王一个人打不过',
  11: '有一个人，可以留下来',
  14: '该绕开谁，回头再连？',
  16: '打成平手，也算输',
  19: '数一数，人手够不够？',
};

export const texts: LevelWords = (level) => ({ ...(level in tasks && { task: tasks[level] }), successTip: praises });
