import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const texts: LevelWords = () => ({ successTip: '', gameTip: '' });
