import { juice } from '../../../art/things/goods';
import { gameBundle } from '../../../kits/gameBundle';
import { firstRound, mergeBot } from '../common/compose/bot';
import { coinComposeLevel } from './level';
import levels from './levels.json';
import { PokerComposeSystem } from './PokerComposeSystem';

/** What can be won here, as the snack cabinet asks for it. */
const juices = Object.fromEntries(Array.from({ length: 27 }, (_, i) => [`icon${i + 1}`, juice(i + 1)]));

/** Sort the coins on their stacks, and merge full ones into the next value. */
export default gameBundle({
  folder: 'coinCompose',
  levels,
  bot: mergeBot(PokerComposeSystem),
  goal: firstRound(PokerComposeSystem),
  level: coinComposeLevel,
  more: { atlas: { 'coinCompose/coinCompose': juices } },
});
