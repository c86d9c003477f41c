import { gameBundle } from '../../../kits/gameBundle';
import { fireFightBot } from './bot';
import { fireFightLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'fireFight',
  levels,
  level: fireFightLevel,
  texts,
  bot: fireFightBot,
  res: { sound: ['kaichang', 'kaipao', 'baozha', 'diaoxue'] },
});
