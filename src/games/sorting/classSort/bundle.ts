/*
 * Ties the levels, tips and texts of classSort into one bundle. Its boards come in two shapes,
 * chains and stacks.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { stacksTip } from '../../../kits/stackSort/stacksTip';
import { chainTip } from '../common/chains/tip';
import { classSortLevel, classSortWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Sort the hanging things until like hangs with like. */
export default gameBundle({
  folder: 'classSort',
  levels,
  level: classSortLevel,
  // The field chains tells the shapes apart; in the other case data is a stack board with its
  // solution.
  tips: (level, data) => ('chains' in data ? chainTip(level, data) : stacksTip(level, data.solution)),
  tipsAtOnce: true,
  texts,
  words: classSortWords,
});
