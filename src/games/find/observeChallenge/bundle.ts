import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { penSounds } from '../../../kits/pens/sounds';
import { observeLevel, observeWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Take the things of a heap away in the right order. */
export default gameBundle({
  folder: 'observeChallenge',
  levels,
  level: observeLevel,
  tips: true,
  words: observeWords,
  texts,
  res: { sound: [ownSound('zip', 'ba', 5), ...penSounds] },
});
