import { gameBundle } from '../../../kits/gameBundle';
import { openingTip } from '../../../kits/tips/openingTip';
import { classSortLevel, classSortWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Sort the hanging things until like hangs with like. */
export default gameBundle({
  folder: 'classSort',
  levels,
  level: classSortLevel,
  tips: (level, { solution = [] }) => openingTip(level, solution, classSortWords),
  tipsAtOnce: true,
  texts,
  words: classSortWords,
});
