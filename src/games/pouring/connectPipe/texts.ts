/*
 * Supplies the same win and tip texts whatever the level.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({ successTip: '', gameTip: '' });
