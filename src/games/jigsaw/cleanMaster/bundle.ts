import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { touchWords } from '../common/table/Table';
import { cleanMasterRoot, cleanMasterStage } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { cleanTip } from './tip';

/** Suck up the clutter, piece by piece, without a bump. */
export default gameBundle({
  folder: 'cleanMaster',
  levels,
  level: cleanMasterStage,
  tips: cleanTip,
  root: cleanMasterRoot,
  texts,
  words: touchWords(0.45),
  res: { sound: [ownSound('撞', 'fangxia', -9), ownSound('吞', '成功', 2)] },
});
