import { gameBundle } from '../../../kits/gameBundle';
import { rescueLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { rescueBot, rescueWords } from './words';

export default gameBundle({
  folder: 'eliminateRescue',
  levels,
  level: rescueLevel,
  texts,
  res: { sound: ['xiaochu', 'shengli'] },
  words: rescueWords,
  bot: rescueBot,
});
