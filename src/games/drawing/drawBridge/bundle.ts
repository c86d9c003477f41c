import { gameBundle } from '../../../kits/gameBundle';
import { drawBridgeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Bring the lamb over the gorge to its mother. */
export default gameBundle({
  folder: 'drawBridge',
  levels,
  level: drawBridgeLevel,
  texts,
  tips: true,
});
