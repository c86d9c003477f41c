import { gameBundle } from '../../../kits/gameBundle';
import { ropeResources } from '../common/rope/ropeNode';
import { brainCollectLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Draw a rope round what is wanted, and pull it into the basket. */
export default gameBundle({
  folder: 'BrainCollect',
  levels,
  level: brainCollectLevel,
  tips: true,
  texts,
  res: ropeResources,
});
