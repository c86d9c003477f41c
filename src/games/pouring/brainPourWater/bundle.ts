import { gameBundle } from '../../../kits/gameBundle';
import { pourTip } from '../../../kits/pouring/pourTip';
import { brainPourWaterLevel, brainPourWaterWords, parts } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Pour the colours into the glass that the picture is painted from. */
export default gameBundle({
  folder: 'brainPourWater',
  levels,
  level: brainPourWaterLevel,
  tips: (level, { solution = [] }) => pourTip(level, solution),
  texts,
  more: { prefab: parts },
  words: brainPourWaterWords,
});
