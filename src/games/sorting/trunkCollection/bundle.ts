import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { trunkBot, trunkRoot, trunkStage } from './level';
import levels from './levels.json';

/** Load the trunks; three alike ride off to the plane. */
export default gameBundle({
  folder: 'trunkCollection',
  levels,
  level: trunkStage,
  root: trunkRoot,
  res: { sound: [ownSound('传送', '柜台收钱', -3)] },
  bot: trunkBot,
});
