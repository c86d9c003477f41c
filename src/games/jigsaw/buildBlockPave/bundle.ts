import { gameBundle } from '../../../kits/gameBundle';
import { buildBlockPaveLevel, startWord } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Lay blocks into the gaps of the road, then set out. */
export default gameBundle({
  folder: 'buildBlockPave',
  levels,
  level: buildBlockPaveLevel,
  tips: true,
  texts,
  words: startWord,
});
