import type { LevelWords } from '../../../flow/levelRecords';

const praise = ['一尘不染！', '清理得真干净！', '你就是清理大师！'];

export const texts: LevelWords = (level) => ({ successTip: praise[(level - 1) % praise.length] });
