import { gameBundle } from '../../../kits/gameBundle';
import { burrowLevel, burrowPrefabs, burrowWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Each tap turns some burrows; make all animals look out. */
export default gameBundle({
  folder: 'burrowSwitch',
  levels,
  level: burrowLevel,
  tips: 'lasting',
  texts,
  words: burrowWords,
  more: { prefab: burrowPrefabs },
});
