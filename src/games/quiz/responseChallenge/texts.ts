/*
 * Chooses a level's words by whether it has `pipes`; a road gets a `task` of its own only if its
 * pace changes, and otherwise the key is absent.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { ResponseLevel } from './things';

const praises = ['反应真快！', '时机刚刚好！', '眼疾手快！'];

export const texts: LevelWords<ResponseLevel> = (_level, _prefabId, board) => {
  const successTip = praises;
  if (!('pipes' in board))
    return {
      successTip,
      task: '点一下敲钉子，别敲炸弹',
      gameTip: '钉子快到亮处时就点，\n拿不准就放它过去，\n这一关不限时间。',
    };
  return {
    successTip,
    ...(board.timeVelocityMsg && { task: '小心，管子会突然变速' }),
    gameTip: '先看清管子来回的规律，\n趁它们正在让开时发车。',
  };
};
