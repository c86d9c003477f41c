import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { PigYard } from './yard';

/** What a player needs to know, or to ask himself, where a yard is about it. */
const tasks: Record<string, string> = {
  'a tap turns a block; two pigs share a pen': '点一下栅栏，就能转向',
  'too many pigs: fence the butcher in': '栅栏不够围小猪？想想围谁',
  'the butchers stand closer than the pigs': '屠夫会从场外绕到小猪身边',
  'two pens are shorter than one': '小猪不一定要围在一起',
};

export const texts: LevelWords<PigYard> = (_level, _prefabId, { idea }) => ({
  task: tasks[idea!],
  successTip: ['小猪平平安安过大年！', '栅栏摆得正是地方！', '屠夫干瞪眼！', '小猪给你拜年啦！'],
});
