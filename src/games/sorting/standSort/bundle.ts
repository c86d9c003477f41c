/*
 * Joins the level data, the circus theme and the rules, tips and words shared by the stack games
 * into one bundle.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/stackSort/stackBoard';
import { stacksTip } from '../../../kits/stackSort/stacksTip';
import type { StackLevel } from '../common/stacks/board';
import { stackLevel } from '../common/stacks/level';
import { circus } from './art';
import levels from './levels.json';
import { texts } from './texts';

/** Let like animals stand on each other's shoulders. */
export default gameBundle<StackLevel>({
  folder: 'standSort',
  levels,
  // Counting from the first id turns 202701 into turn 0 and 202710 into turn 9; the last flag is
  // true for 202701 alone.
  level: (data, prefabId) => stackLevel(data, circus(prefabId - 202701), prefabId, prefabId === 202701),
  tips: (level, { solution }) => stacksTip(level, solution),
  texts,
  words: stackWords,
});
