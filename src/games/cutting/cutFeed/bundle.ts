import { gameBundle } from '../../../kits/gameBundle';
import { feedLevel, voices } from './level';
import levels from './levels.json';
import { safeCut } from './player';

const talk = voices.flatMap((voice) => [`daiji_${voice}`, `chibao_${voice}`, `shengli_${voice}`]);

/** Cut off the part without a worm, and fill the crate. */
export default gameBundle({
  folder: 'cutFeed',
  levels,
  level: feedLevel,
  bot: safeCut,
  texts: () => ({
    successTip: ['切割界的扛把子。', '这一刀切得真准！', '满满一箱，个个新鲜！'],
    gameTip: '选择合适的切割时机，避开虫子。',
  }),
  res: { sound: [...talk] },
});
