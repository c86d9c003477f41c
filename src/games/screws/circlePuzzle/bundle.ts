import { gameBundle } from '../../../kits/gameBundle';
import { circleLevel, circleWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'circlePuzzle',
  levels,
  level: circleLevel,
  texts,
  res: { sound: ['xuanzhong', 'fangxia', 'xiaomubiao'] },
  words: circleWords,
});
