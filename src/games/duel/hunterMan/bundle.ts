import { gameBundle } from '../../../kits/gameBundle';
import { hunterManLevel, hunterWords } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { hunterManTip } from './tip';

/** Hunters and a runner take turns; leave him nowhere to go. */
export default gameBundle({
  folder: 'hunterMan',
  levels,
  level: hunterManLevel,
  tips: hunterManTip,
  texts,
  words: hunterWords,
});
