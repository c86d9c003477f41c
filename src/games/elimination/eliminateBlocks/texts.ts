/*
 * Answers the same words for whatever level, one rule as both tips.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const rule = '滑动屏幕移动所有方块，\n碰到同色边框就会消除，\n多试几次，全部消完吧！';

export const texts: LevelWords = () => ({ successTip: '一块不剩，真厉害！', gameTip: rule, gameTip2: rule });
