import { gameBundle } from '../../../kits/gameBundle';
import { ropeResources } from '../common/rope/ropeNode';
import { drawlineClassifyLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Run a rope round the stakes that parts hunters from prey. */
export default gameBundle({
  folder: 'drawlineClassify',
  levels,
  level: drawlineClassifyLevel,
  texts,
  tips: true,
  res: ropeResources,
});
