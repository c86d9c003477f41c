/*
 * Gives one shared list of praise, whatever the level.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['整整齐齐，真漂亮！', '一盒一种颜色，真清爽！', '你是收纳小能手！', '分得又快又好！'];

export const texts: LevelWords = () => ({ successTip: praise, gameTip: '' });
