/*
 * Builds a level's texts: up to level 5 they speak of 牛, later of 猪 with a hay tip.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = (level) => {
  const animal = level <= 5 ? '牛' : '猪';
  return {
    task: `看准时机扔绳子，套住${animal}`,
    successTip: `好身手，${animal}被你套住啦！`,
    gameTip: `一般等${animal}鼻子碰到圈再扔，\n慢的晚点扔，快的早点扔。\n飞奔的套不住，放它过去。${level > 5 ? '\n草垛挡住时，尾巴快不见就扔。' : ''}`,
  };
};
