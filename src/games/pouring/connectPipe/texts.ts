import type { LevelWords } from '../../../flow/levelRecords';

export const texts: LevelWords = () => ({ successTip: '', gameTip: '' });
