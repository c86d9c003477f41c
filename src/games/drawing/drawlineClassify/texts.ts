/*
 * Words each level's task; level 1 takes the first pair, 狼和小羊.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const pairs = ['狼和小羊', '狐狸和小鸡', '猫和老鼠', '老虎和小猪', '狮子和兔子'];

export const texts: LevelWords = (level) => ({ task: `画绳连木桩，分开${pairs[level - 1]}`, gameTip: '' });
