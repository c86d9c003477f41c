import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const texts: LevelWords = () => ({ successTip: '小猪平平安安过大年！' });
