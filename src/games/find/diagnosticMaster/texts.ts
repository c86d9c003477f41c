import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const texts: LevelWords = () => ({ successTip: '妙手回春！', gameTip: '' });
