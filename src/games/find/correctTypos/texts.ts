/*
 * Gives all levels the same three praises to show on success.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['批改得又快又准！', '错别字都逃不过你的眼睛！', '你的语文功底真扎实！'];

export const texts: LevelWords = () => ({ successTip: praise, gameTip: '' });
