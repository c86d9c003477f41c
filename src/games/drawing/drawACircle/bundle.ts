import { gameBundle } from '../../../kits/gameBundle';
import { ropeResources } from '../common/rope/ropeNode';
import { drawACircleLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Draw a rope round what is wanted, and nothing else. */
export default gameBundle({
  folder: 'drawACircle',
  levels,
  level: drawACircleLevel,
  texts,
  tips: true,
  res: ropeResources,
});
