import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praises = ['干得漂亮！', '太棒了！', '真聪明！', '完美！', '好厉害！'];

/** What the levels of a story say; all others pour into the bottle with the brush. */
function tipOf(level: number): { task: string; gameTip: string } {
  if (level >= 56 && level <= 60)
    return { task: '给圣诞树加颜色', gameTip: '点击瓶子，将所有目标颜色液体倒入有圣诞树的瓶子。' };
  if (level >= 61 && level <= 65)
    return { task: '给火箭加满红色燃料', gameTip: '点击油桶，将所有红色的飞船燃料倒入火箭。' };
  return { task: '把目标颜色倒进刷子瓶', gameTip: '点击瓶子，将所有目标颜色液体倒入有刷子的瓶子。' };
}

export const texts: LevelWords = (level) => ({ successTip: praises, ...tipOf(level) });
