/*
 * Supplies the words of a honeycomb level. What changeTask makes of the pieces' changes and the
 * joints is spread last, so it wins over the praise and the empty tip wherever the keys are the
 * same.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { changeTask } from '../common/pieces/tasks';
import type { PiecingShapeLevel } from './level';

const praise = ['一格不差，真厉害！', '小蜜蜂有新家啦！', '拼得严严实实！', '好眼力，好耐心！'];

export const texts: LevelWords<PiecingShapeLevel> = (_level, _prefabId, board) => {
  const { pieces, joints } = board;
  return {
    successTip: praise,
    gameTip: '',
    ...changeTask(
      pieces.map(({ change }) => change),
      joints,
    ),
  };
};
