/*
 * Gives each level its words, with the task taken from a list by level − 1.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const tasks = [
  '拼好台阶，帮大叔下山',
  '搭好鹊桥，让牛郎见到织女',
  '拼好阶梯，登上火箭',
  '修好大桥，帮小鸡找妈妈',
  '拼好帆船，送小猫出海',
];

export const texts: LevelWords = (level) => ({
  successTip: '什么难题都难不住你！',
  gameTip: '',
  task: tasks[level - 1],
});
