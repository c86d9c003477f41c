import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { firstPrefab, groupOf, groupTexts } from './groups';

const praises = ['分得真好！', '太棒了！', '各就各位！', '真有条理！', '干得漂亮！'];

export const texts: LevelWords = (level, prefabId) => ({
  successTip: praises[(level - 1) % praises.length],
  ...groupTexts[groupOf(prefabId - firstPrefab + 1)],
});
