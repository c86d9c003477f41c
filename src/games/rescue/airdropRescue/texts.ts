/*
 * Picks a level's words: level 1 takes praise[0], and all share one hint.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['终于吃上饭啦！', '投得真准！', '送货上门，真贴心！', '大风也难不倒你！', '雪中送炭，谢谢你！'];

export const texts: LevelWords = (level) => ({ successTip: praise[level - 1], gameTip: '掉下来的食物可以拖动。' });
