import { gameBundle } from '../../../kits/gameBundle';
import { adviceBot } from '../common/shop/parts';
import { bandRoot, bandStage } from './level';
import levels from './levels.json';
import { PaPaQuanGameLogic } from './PaPaQuanGameLogic';

/** Roll up the bands, the uppermost first. */
export default gameBundle({
  folder: 'paPaQuan',
  levels,
  level: bandStage,
  root: bandRoot,
  // The clocks must do for a person, who has to find each band first.
  bot: adviceBot(PaPaQuanGameLogic, 1.7),
});
