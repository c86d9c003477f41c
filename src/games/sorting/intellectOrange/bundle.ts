/*
 * Joins the orange game's levels, tips and words into one bundle and gives each level its lesson
 * theme.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { orangeLevel, orangeWords } from '../common/oranges/level';
import type { OrangeLevel } from '../common/oranges/model';
import { orangeTip } from '../common/oranges/tip';
import { lesson } from './art';
import levels from './levels.json';
import { texts } from './texts';

/** Place the oranges so that all sides hold as many. */
export default gameBundle<OrangeLevel>({
  folder: 'intellectOrange',
  levels,
  // Level 202807 gives turn 6, which wraps to the second lesson; the last argument is true for the
  // first level alone.
  level: (data, prefabId) => orangeLevel(data, lesson(prefabId - 202801), prefabId, prefabId === 202801),
  tips: orangeTip,
  texts,
  words: orangeWords,
});
