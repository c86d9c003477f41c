import { gameBundle } from '../../../kits/gameBundle';
import { endgameLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { endgameWords } from './words';

/** Play a hand of cards to its end, and be first. */
export default gameBundle({
  folder: 'endgameMaster',
  levels,
  level: endgameLevel,
  texts,
  words: endgameWords,
  res: { sound: ['顺子', '要不起'] },
});
