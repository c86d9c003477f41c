import { gameBundle } from '../../../kits/gameBundle';
import { weighingLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Cut slices until the scales show exactly what was asked for. */
export default gameBundle({
  folder: 'incisionWell',
  levels,
  level: weighingLevel,
  tips: true,
  texts,
});
