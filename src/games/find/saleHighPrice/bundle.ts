import { gameBundle } from '../../../kits/gameBundle';
import { saleLevel } from './level';
import levels from './levels.json';

/** Polish the treasure, and sell it when it is worth the most. */
export default gameBundle({
  folder: 'saleHighPrice',
  levels,
  level: saleLevel,
  texts: () => ({ successTip: '你可真厉害！', gameTip: '第四次打磨之后卖出，价格最高。' }),
});
