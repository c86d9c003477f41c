import { gameBundle } from '../../../kits/gameBundle';
import { majiangBot } from './bot';
import { majiangBoard, majiangRoot } from './level';
import levels from './levels.json';

/** Slide the tiles so that like ones meet. */
export default gameBundle({
  folder: 'Majiang',
  levels,
  level: majiangBoard,
  root: majiangRoot,
  bot: majiangBot,
});
