import { gameBundle } from '../../../kits/gameBundle';
import { wireLevel, wireTip } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Pull the wire into the shape that is shown. */
export default gameBundle({
  folder: 'stayWireDesign',
  levels,
  level: wireLevel,
  texts,
  tips: wireTip,
});
