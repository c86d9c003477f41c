/*
 * Supplies praise for a win and, above level 20, a tip that names the pins in order by colour or
 * number.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { type CandyLevel, firstNumbered, pinColours, pinLookOf } from './things';

const praises = ['你真厉害！', '你太棒了！', '匪夷所思！'];
const pinWords = { pin: '针', match: '火柴', branch: '树枝' };

function orderTip({ order, blasts }: CandyLevel, level: number): string {
  const isNumbered = level >= firstNumbered;
  // Cuts the order after each blast, where the player has to wait. Order [3, 1, 0, 2] with blasts
  // [1] gives the runs 3, 1 and 0, 2.
  const runs = [-1, ...blasts].map((last, i) =>
    order
      .slice(last + 1, (blasts[i] ?? order.length) + 1)
      .map((pin) => (isNumbered ? pin + 1 : pinColours[pin][1]))
      .join(isNumbered ? ',' : '、'),
  );
  const later = runs.slice(1).map((run) => `，等两颗炸弹相撞爆炸后再抽${run}`);
  const word = pinWords[pinLookOf(level)];
  const first = blasts[0] === 0 ? `先抽${runs[0]}${isNumbered ? '号' : '色'}${word}` : `按${runs[0]}的顺序抽${word}`;
  return `${first}${later.join('')}。`;
}

export const texts: LevelWords<CandyLevel> = (level, _prefabId, board) => ({
  successTip: praises[level % (level > 12 ? 3 : 2)],
  gameTip: level > 20 ? orderTip(board, level) : '',
});
