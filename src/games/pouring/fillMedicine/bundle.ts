import { gameBundle } from '../../../kits/gameBundle';
import { fillMedicineLevel, fillMedicineWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Put herbs on the scales until the prescription is met. */
export default gameBundle({
  folder: 'fillMedicine',
  levels,
  level: fillMedicineLevel,
  tips: true,
  texts,
  words: fillMedicineWords,
});
