import { beard } from '../../../art/figures/cast/beard';
import { blond } from '../../../art/figures/cast/blond';
import { boy } from '../../../art/figures/cast/boy';
import { curly } from '../../../art/figures/cast/curly';
import { gentleman } from '../../../art/figures/cast/gentleman';
import { girl } from '../../../art/figures/cast/girl';
import { officeWorker } from '../../../art/figures/cast/officeWorker';
import { oldMan } from '../../../art/figures/cast/oldMan';
import { oldWoman } from '../../../art/figures/cast/oldWoman';
import { woman } from '../../../art/figures/cast/woman';

/** Who comes, the greeting, and the three lines for scanned goods. */
export const customers = [
  [oldMan, '小同志，结个账。', ['活到老，学到老。', '这个摆着好看。', '今天的午饭有了。']],
  [beard, '练完了，来补点货！', ['吃鱼长肌肉。', '这个还不够重。', '晚饭就吃它了。']],
  [boy, '我用压岁钱买！', ['这个我想要好久了！', '这个也要！', '嘿嘿，真不错。']],
  [curly, '帮我算算多少钱。', ['这个最适合我了。', '正好装回家。', '今晚就用上！']],
  [blond, '可别算错了哦。', ['这是送人的礼物。', '这个很实用。', '价钱看仔细了。']],
  [officeWorker, '快点，我赶着加班。', ['希望还来得及……', '熬夜全靠它了。', '先喝口水再说。']],
  [woman, '今天发工资啦！', ['这个颜色真好看。', '一眼就看中了！', '再来点夜宵。']],
  [gentleman, '这些，都包起来。', ['随手买的。', '家里正缺一个。', '周末正好用得上。']],
  [girl, '今天是个好日子！', ['他一定会喜欢。', '陪他一起练。', '这是给我自己的。']],
  [oldWoman, '一毛钱也不能错哟。', ['给孙女带一把。', '这个可不能少。', '眼睛累了滴两滴。']],
] as const;

export const commonLines = {
  // Said to the right change as well as to too much, so they must be true of both.
  onGiveMoreContent: ['够了，你算准了吗？', '够了，有没有多给？', '不少了，再看看多没多？'],
  onGiveLessContent: ['不对，还差我钱呢！', '少了，再算算？', '这点可不够哦。'],
  onBeiSaoContent: '别扫我，我不是商品！',
  onWinContent: '一分不差，谢谢你！',
};
