/*
 * Gives all cases the same praise for a cure.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({ successTip: '妙手回春！', gameTip: '' });
