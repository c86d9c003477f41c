import { gameBundle } from '../../../kits/gameBundle';
import { openingTip } from '../../../kits/tips/openingTip';
import { orangeTipWords } from '../common/oranges/level';
import { brainHoleSortLevel, brainHoleSortWords } from './level';
import levels from './levels.json';
import { cars } from './queues/level';
import { texts } from './texts';

/** Sort things on ropes and shelves until like hangs with like. */
export default gameBundle({
  folder: 'brainHoleSort',
  levels,
  level: brainHoleSortLevel,
  tips: (level, data) =>
    openingTip(level, data.solution ?? [], 'oranges' in data ? orangeTipWords() : brainHoleSortWords),
  // Cups are filled a moment later.
  tipsAtOnce: (data) => !('cups' in data),
  texts,
  more: { prefab: cars },
  words: brainHoleSortWords,
});
