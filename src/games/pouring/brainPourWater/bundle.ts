import { gameBundle } from '../../../kits/gameBundle';
import { brainPourWaterLevel, brainPourWaterWords, parts } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'brainPourWater',
  levels,
  level: brainPourWaterLevel,
  res: { sound: ['click', 'close', 'shui_1'] },
  more: { prefab: parts },
  words: brainPourWaterWords,
});
