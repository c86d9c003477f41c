/*
 * Gives each board the same praise, whatever its level.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['一个也没漏掉，真细心！', '好一双火眼金睛！', '再乱的地方也难不倒你！'];

export const texts: LevelWords = () => ({ successTip: praise, gameTip: '' });
