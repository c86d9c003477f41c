import { gameBundle } from '../../../kits/gameBundle';
import { buildBlockPaveLevel, startWord } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'buildBlockPave',
  levels,
  level: buildBlockPaveLevel,
  texts,
  words: startWord,
  res: { sound: ['shengli'] },
});
