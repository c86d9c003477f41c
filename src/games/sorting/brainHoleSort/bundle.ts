import { gameBundle } from '../../../kits/gameBundle';
import { brainHoleSortLevel, brainHoleSortWords } from './level';
import levels from './levels.json';
import { cars } from './queues/level';
import { texts } from './texts';
import { brainHoleSortTip } from './tip';

/** Sort things on ropes and shelves until like hangs with like. */
export default gameBundle({
  folder: 'brainHoleSort',
  levels,
  level: brainHoleSortLevel,
  tips: brainHoleSortTip,
  // Cups are filled a moment later.
  tipsAtOnce: (data) => !('cups' in data),
  texts,
  more: { prefab: cars },
  words: brainHoleSortWords,
});
