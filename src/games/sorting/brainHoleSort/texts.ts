import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { firstPrefab, groupOf, groupTexts } from './groups';

const praises = [
  '干得漂亮！',
  '整整齐齐！',
  '真聪明！',
  '太棒了！',
  '脑洞真大！',
  '完美！',
  '好厉害！',
  '难不倒你！',
  '一点不乱！',
];

export const texts: LevelWords = (level, prefabId) => ({
  successTip: praises[(level - 1) % praises.length],
  ...groupTexts[groupOf(prefabId - firstPrefab + 1)],
});
