import { gameBundle } from '../../../kits/gameBundle';
import { dyeSounds, dyeWords } from '../common/dyeing/scene';
import { dyeingChallengeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Tap the colours in the order that makes the picture. */
export default gameBundle({
  folder: 'dyeingChallenge',
  levels,
  level: dyeingChallengeLevel,
  texts,
  res: { sound: dyeSounds },
  words: dyeWords,
});
