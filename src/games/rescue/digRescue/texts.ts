/*
 * Gives each level its task and its praise, in the order of the drafts and the animals.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const tasks = [
  '挖条水渠，把浴缸装满',
  '石头挖不动，绕过去',
  '别挖通旧洞，水会流走',
  '一路向下，水才流得动',
  '借石桥，跨过旧洞',
];
const praises = ['小猪洗上澡啦！', '大象喝饱啦！', '青蛙有池塘啦！', '鸭子能游泳啦！', '企鹅凉快啦！'];

/**
 * Levels count from 1, the lists from 0.
 */
export const texts: LevelWords = (level) => ({ task: tasks[level - 1], successTip: praises[level - 1], gameTip: '' });
