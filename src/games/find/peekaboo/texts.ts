/*
 * Gives each level its praise and its tip, which depends on the level number.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { answerOf, hiderNames, type PeekabooLevel } from './board';

const praise = ['不可思议！', '堪称奇迹！', '无人能及！', '有点东西！', '还不错嘛！'];

function tipOf(level: number, board: PeekabooLevel): string {
  // Stands first, as the next test would leave these levels without a tip.
  if (level >= 46 && level <= 55) return '点击角色，换成和影子一样的姿势，再拖进上方的影子里，角色之间不要重叠。';
  if (level > 5) return '';
  // Poses count from 0 in the board, so pose 2 is told as 3.
  const poses = board.hiders.map((hider) => `${hiderNames[hider.who]}用姿势${answerOf(board, hider).pose + 1}`);
  return `${poses.join('，')}，再找到合适的位置。`;
}

export const texts: LevelWords<PeekabooLevel> = (level, _prefabId, board) => ({
  successTip: praise,
  gameTip: tipOf(level, board),
});
