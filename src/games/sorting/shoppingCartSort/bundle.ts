import { gameBundle } from '../../../kits/gameBundle';
import { cartBot } from './bot';
import { cartRoot, cartStage } from './level';
import levels from './levels.json';

/** Drag the cups into the passing carts of their colour. */
export default gameBundle({
  folder: 'shoppingCartSort',
  levels,
  level: cartStage,
  root: cartRoot,
  bot: cartBot,
});
