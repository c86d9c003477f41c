import { gameBundle } from '../../../kits/gameBundle';
import { brainPourWaterLevel, brainPourWaterWords, parts } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Pour the colours into the glass that the picture is painted from. */
export default gameBundle({
  folder: 'brainPourWater',
  levels,
  level: brainPourWaterLevel,
  texts,
  res: { sound: ['click', 'close', 'shui_1'] },
  more: { prefab: parts },
  words: brainPourWaterWords,
});
