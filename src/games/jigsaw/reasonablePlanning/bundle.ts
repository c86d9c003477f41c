import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { answerTip, touchWords } from '../common/table/Table';
import { reasonablePlanningLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Give every cat a place; some neighbours fight. */
export default gameBundle({
  folder: 'reasonablePlanning',
  levels,
  level: reasonablePlanningLevel,
  texts,
  tips: answerTip,
  words: touchWords(0),
  res: { sound: [ownSound('dajia', 'baozha', 5)] },
});
