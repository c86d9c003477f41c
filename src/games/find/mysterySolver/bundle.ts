import { gameBundle } from '../../../kits/gameBundle';
import { lensSounds, lensTip, lensWords } from '../common/lens/help';
import { mysteryLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'mysterySolver',
  levels,
  level: mysteryLevel,
  texts,
  tips: lensTip,
  words: lensWords,
  res: { sound: [...lensSounds, 'xiaoshi'] },
});
