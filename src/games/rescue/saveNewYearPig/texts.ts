import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({ successTip: '小猪平平安安过大年！' });
