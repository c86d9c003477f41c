import { gameBundle } from '../../../kits/gameBundle';
import { ropeResources } from '../common/rope/ropeNode';
import { drawlineClassifyLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'drawlineClassify',
  levels,
  level: drawlineClassifyLevel,
  texts,
  tips: true,
  res: ropeResources,
});
