/*
 * Writes the task and the tip of a river level. Levels that need a trick get a text about that
 * trick, weighing levels get their first two crossings in words, and the others have the whole
 * solution spelled out.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { Solved } from '../../../kits/gameBundle';
import { casts } from '../common/country/casts';
import { RCGameType, type RiverLevel } from '../common/river/RCDef';
import { crossingsOf } from '../common/river/tip';
import { crossingWords } from './crossingWords';

function hintsOf(level: RiverLevel & Solved) {
  const { idea, mode, cast, passengers, drag, guide, solution } = level;
  const { chaserName, chasedName } = casts[cast];
  // Comes before the other cases, because the solution of such a level also holds the change
  // itself, not just crossings.
  if (passengers.some((one) => one.changes)) {
    // The change goes from the chaser to the chased in one mode and the other way round in the
    // other.
    const [from, to] = mode === RCGameType.平衡 ? [chaserName, chasedName] : [chasedName, chaserName];
    return {
      task: guide ? '快速点两下发光的那位' : '好像有谁会变身',
      gameTip: `快速点两下，\n把发光的${from}变成${to}，\n这样才过得了河。`,
    };
  }
  if (drag === 'across')
    return {
      task: guide ? '不坐船，也能拖到对岸' : '一定要坐船吗？',
      gameTip: '光靠船是过不去的。\n把乘客直接拖到对岸吧，\n规矩可还是要守的！',
    };
  const task = idea?.endsWith('fetch one back') ? '到了对岸的，也能回来帮忙' : undefined;
  if (mode !== RCGameType.称重) return { task, gameTip: crossingWords(level) };
  // The weights of the first crossing and of the first return, so a solution needs at least these
  // two.
  const [first, back] = crossingsOf(solution).map((ids) => ids.map((id) => passengers[id].weight));
  const lightest = first.length > 2 ? '最轻的' : '轻的';
  // With equal weights nobody is the lighter one: 20 and 20 give "one of them", 20 and 30 "the
  // lighter".
  const oneOfThem = new Set(first).size > 1 ? lightest : '其中一个';
  // Who went alone and stays there has somebody else row.
  const rower = first.length > 1 ? oneOfThem : `对岸的${back.join('、')}`;
  return {
    task,
    gameTip: `把${chaserName}和${chasedName}拖上船过河。先送${first.join('、')}过去，再让${rower}把船划回来。`,
  };
}

export const texts: LevelWords<RiverLevel & Solved> = (_level, _prefabId, board) => ({
  successTip: ['大家都平安过河啦！', '安排得真周到！', '一个也没落下！', '每一步都想清楚了！'],
  ...hintsOf(board),
});
