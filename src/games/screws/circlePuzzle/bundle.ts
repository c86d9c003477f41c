import { gameBundle } from '../../../kits/gameBundle';
import { circleLevel, circleWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Turn the discs until every petal lies in the circle of its colour. */
export default gameBundle({
  folder: 'circlePuzzle',
  levels,
  level: circleLevel,
  tips: 'lasting',
  texts,
  words: circleWords,
});
