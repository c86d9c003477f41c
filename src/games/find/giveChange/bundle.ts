import { gameBundle } from '../../../kits/gameBundle';
import { giveChangeLevel, goodPrefabs } from './level';
import levels from './levels.json';
import { texts } from './texts';
import type { ChangeLevel } from './things';
import { changeWords } from './words';

/** Scan the goods, take the money, give the right change. */
export default gameBundle({
  folder: 'giveChange',
  levels,
  // Short enough for one calm stroke over all goods: the scanner falls behind the finger by what it rests.
  level: (data: ChangeLevel) => giveChangeLevel({ ...data, scannerTime: 0.15 }),
  texts,
  words: changeWords,
  res: { prefab: goodPrefabs },
});
