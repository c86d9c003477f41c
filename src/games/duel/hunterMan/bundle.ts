import { gameBundle } from '../../../kits/gameBundle';
import { hunterManLevel, hunterWords } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'hunterMan',
  levels,
  level: hunterManLevel,
  res: { sound: ['sink', 'shengli'] },
  words: hunterWords,
});
