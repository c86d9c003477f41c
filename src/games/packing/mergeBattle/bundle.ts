import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { chainTip, mergeBattleLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Line up soldiers into a unit that beats the enemy. */
export default gameBundle({
  folder: 'mergeBattle',
  levels,
  level: mergeBattleLevel,
  texts,
  tips: chainTip,
  res: { sound: [ownSound('连线', 'click', 4), ownSound('合体', 'shengli', 2)] },
});
