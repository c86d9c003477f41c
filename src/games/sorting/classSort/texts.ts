import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { chainAnswer, stackAnswer } from '../common/answers';
import { firstPrefab, groupOf, groupTexts } from './groups';
import type { ClassSortLevel } from './level';

const praises = ['分得真好！', '太棒了！', '各就各位！', '真有条理！', '干得漂亮！'];

export const texts: LevelWords<ClassSortLevel> = (level, prefabId, board) => {
  const data = board;
  return {
    successTip: praises[(level - 1) % praises.length],
    gameTip: 'chains' in data ? chainAnswer(data.solution) : stackAnswer('盏', data.solution),
    ...groupTexts[groupOf(prefabId - firstPrefab + 1)],
  };
};
