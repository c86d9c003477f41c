/*
 * Builds a level's task line, success line and tip out of two lookups: the theme that `course`
 * names for the level, and the plan that `planOf` reads from its `way`. The theme supplies the
 * words, and the plan decides whether the word for bouncing stays in the task and which list the
 * praise comes from.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { Board } from '../common/oneShot/board';
import { planOf, tipOf } from '../common/oneShot/plan';
import { course, type ThemeName } from './course';

const wordsOf: Record<ThemeName, { who: string; task: string; cover?: string; gate?: string; hit?: string }> = {
  farm: { who: '大灰狼', task: '只有一发，反弹打倒大灰狼' },
  football: { who: '球门', task: '只有一脚，反弹踢进球门', cover: '防守球员', gate: '守门员快跳起来时出脚', hit: '踢' },
  christmas: { who: '小朋友', task: '把礼物弹给小朋友', hit: '弹' },
  girl: { who: '小朋友', task: '把红包弹给小朋友', hit: '弹' },
  hero: { who: '怪兽', task: '只有一发，反弹打倒怪兽' },
  grandpa: { who: '小朋友', task: '帮爷爷把红包弹给小朋友', hit: '弹' },
};

const praises = [
  '角度刚刚好，太准啦！',
  '弹得漂亮！',
  '神机妙算！',
  '一发就中！',
  '墙壁都听你的！',
  '这一弹真妙！',
  '百发百中！',
];
/** For shots that touch no wall. */
const straightPraises = ['一发就中！', '百发百中！', '角度刚刚好，太准啦！', '神机妙算！'];

export const texts: LevelWords<Board> = (level, _prefabId, { way = '' }) => {
  const { who, task, cover, gate, hit } = wordsOf[course[level - 1]];
  const { trick, bounces } = planOf(way);
  // Level 10 takes entry 10 % 7 = 3 of `praises`, but entry 10 % 4 = 2 of the shorter list.
  const fitting = bounces ? praises : straightPraises;
  return {
    // A trick may do without a bounce, and what it is, players find out.
    task: trick ? task.replace('反弹', '') : task,
    successTip: level % 4 === 1 && who === '大灰狼' ? '神枪手，大灰狼服啦！' : fitting[level % fitting.length],
    gameTip: level === 22 ? '' : tipOf(way, who, cover, gate, hit),
  };
};
