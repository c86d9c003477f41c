import { gameBundle } from '../../../kits/gameBundle';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { orangeLevel, orangeTipWords, orangeWords } from '../common/oranges/level';
import type { OrangeLevel } from '../common/oranges/model';
import { lesson } from './art';
import levels from './levels.json';
import { texts } from './texts';

/** Place the oranges so that all sides hold as many. */
export default gameBundle<OrangeLevel>({
  folder: 'intellectOrange',
  levels,
  level: (data, prefabId) => orangeLevel(data, lesson(prefabId - 202801), prefabId, prefabId === 202801),
  tips: (level, { solution }) => tipPicture(level, solution, orangeTipWords()),
  texts,
  words: orangeWords,
});
