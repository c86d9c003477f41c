import { gameBundle } from '../../../kits/gameBundle';
import { dyeSounds, dyeWords } from '../common/dyeing/scene';
import { dyeingRoot, dyeingStage } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Send the painters off in the order that makes the picture. */
export default gameBundle({
  folder: 'dyeing',
  levels,
  level: dyeingStage,
  root: dyeingRoot,
  texts,
  res: { sound: dyeSounds },
  words: dyeWords,
});
