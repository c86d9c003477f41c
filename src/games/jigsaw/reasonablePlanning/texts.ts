/*
 * Picks the praise by level number, counted from 1.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['天纵之才！', '太厉害了！', '你真聪明！', '永远滴神！', '不可思议！'];

export const texts: LevelWords = (level) => ({ successTip: praise[level - 1], gameTip: '' });
