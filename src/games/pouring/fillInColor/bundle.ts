import { gameBundle } from '../../../kits/gameBundle';
import { fillInColorLevel, fillInColorWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Colour all areas; no two neighbours alike. */
export default gameBundle({
  folder: 'fillInColor',
  levels,
  level: fillInColorLevel,
  tips: true,
  texts,
  words: fillInColorWords,
});
