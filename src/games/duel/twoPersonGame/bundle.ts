/*
 * Bundles several turn-based duels under one folder and tells them apart by the shape of the board
 * or of the move.
 */
import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import type { CircleLevel } from '../common/circleCat/board';
import { circlingBot } from '../common/circleCat/CircleCatLogic';
import { countingBot } from '../common/counting/bot';
import { catMouseWords } from './catMouse/level';
import { catMouseTip } from './catMouse/tip';
import { blockWords, firstBlockTip } from './circle/level';
import { twoPersonLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Small board games in turns against an animal. */
export default gameBundle({
  folder: 'twoPersonGame',
  levels,
  texts,
  level: twoPersonLevel,
  // The other duels go by a rule, which their sentence tells.
  hasTip: (board) => 'cats' in board || 'first' in board,
  // The assertion leans on hasTip: a board without cats gets here only if it has first.
  tips: (level, board) =>
    'cats' in board ? catMouseTip(level, board) : firstBlockTip(level, (board as CircleLevel).first!),
  res: { sound: [ownSound('吼', '牛被抓住了', -5)] },
  // Only cat and mouse moves are written with an arrow, as in "3>5".
  words: (move) => (move.includes('>') ? catMouseWords(move) : blockWords(move)),
  // The counting bot is asked only when the circling one yields nothing.
  bot: () => circlingBot() ?? countingBot(),
});
