/*
 * Gives each classSort level its praise, task, tip and answer.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { chainAnswer, stackAnswer } from '../common/answers';
import { firstPrefab, groupOf, groupTexts } from './groups';
import type { ClassSortLevel } from './level';

const praises = ['分得真好！', '太棒了！', '各就各位！', '真有条理！', '干得漂亮！'];

/**
 * The group supplies task and tip, the board's shape the answer; lamps are counted with the same
 * measure word as in their tip.
 */
export const texts: LevelWords<ClassSortLevel> = (_level, prefabId, board) => ({
  successTip: praises,
  ...groupTexts[groupOf(prefabId - firstPrefab + 1)],
  gameAnswer: 'chains' in board ? chainAnswer(board.solution) : stackAnswer('盏', board.solution),
});
