/*
 * Takes the task from the level's theme and the tip from its number: up to 10 the basic stroke, up
 * to 15 bending inwards, then looking first.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { themes } from './themes';

function tipOf(level: number): string {
  if (level <= 10) return '从一根木桩画到另一根，\n圈住要收集的东西，\n别的一个也不要。';
  if (level <= 15) return '绳子可以凹进去，\n绕开不要的东西，\n只圈住要收集的。';
  return '先找出所有要收集的，\n再贴着它们画一圈，\n别的都留在绳子外面。';
}

export const texts: LevelWords<{ theme: string }> = (level, _prefabId, { theme }) => ({
  task: themes[theme].task,
  successTip: ['全都收进篮子啦！', '一圈一拉，稳稳到手！', '一个也没拿错！', '好眼力！'],
  gameTip: tipOf(level),
});
