import { gameBundle } from '../../../kits/gameBundle';
import { moneyBot, moneyRoot, moneyStage } from './level';
import levels from './levels.json';

/** Put the coins into the pig of their colour. */
export default gameBundle({
  folder: 'packMoneyBox',
  levels,
  level: moneyStage,
  root: moneyRoot,
  bot: moneyBot,
});
