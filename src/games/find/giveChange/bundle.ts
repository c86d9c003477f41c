import { gameBundle } from '../../../kits/gameBundle';
import { giveChangeLevel, goodPrefabs } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { changeWords } from './words';

/** Scan the goods, take the money, give the right change. */
export default gameBundle({
  folder: 'giveChange',
  levels,
  level: giveChangeLevel,
  texts,
  words: changeWords,
  res: { prefab: goodPrefabs },
});
