import { gameBundle } from '../../../kits/gameBundle';
import { diaryLevel } from '../common/faults/diaryLevel';
import { faultTip } from '../common/faults/tip';
import levels from './levels.json';
import { texts } from './texts';

/** Tap the characters that are written wrong. */
export default gameBundle({
  folder: 'correctTypos',
  levels,
  level: diaryLevel,
  texts,
  tips: faultTip,
});
