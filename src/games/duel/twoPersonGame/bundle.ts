import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { circlingBot } from '../common/circleCat/CircleCatLogic';
import { countingBot } from '../common/counting/bot';
import { type CatMouseLevel, catMouseWords } from './catMouse/level';
import { catMouseTip } from './catMouse/tip';
import { twoPersonLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Small board games in turns against an animal. */
export default gameBundle({
  folder: 'twoPersonGame',
  levels,
  texts,
  level: twoPersonLevel,
  // The other duels go by a rule, which their sentence tells.
  hasTip: (board) => 'cats' in board,
  tips: (level, board) => catMouseTip(level, board as CatMouseLevel),
  res: { sound: [ownSound('吼', '牛被抓住了', -5)] },
  words: catMouseWords,
  bot: () => circlingBot() ?? countingBot(),
});
