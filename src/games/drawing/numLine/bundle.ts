import { gameBundle, type Solved } from '../../../kits/gameBundle';
import { solutionMarks } from '../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../kits/tips/tipPicture';
import { type NumLineLevel, numLineLevel } from './level';
import levels from './levels.json';

/** Join the numbers in order with one stroke that never crosses itself. */
export default gameBundle({
  folder: 'numLine',
  levels,
  level: numLineLevel,
  texts: () => ({
    successTip: ['一笔连完，一个也没落下！', '从头到尾，一气呵成！', '数得清，连得顺！', '这条线画得真漂亮！'],
  }),
  // The way lies below the numbers, where it hides none of them.
  tips: (level, { solution = [] }: NumLineLevel & Solved) =>
    solvedTip(level, (copyOf) => copyOf(level.child('line')!).add(solutionMarks(solution))),
});
