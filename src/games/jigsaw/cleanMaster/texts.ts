/*
 * Writes the words of a level, which spans two stages: level 3 gets the tips of stages 5 and 6.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { colourOf } from './art';
import levels from './levels.json';
import { type CleanStage, tapWord } from './things';

const praise = ['一尘不染！', '清理得真干净！', '你就是清扫高手！'];
const regions = ['左上', '上方', '右上', '左边', '中间', '右边', '左下', '下方', '右下'];

/** Names the first items of the answer by colour, and by where their mouths are. */
function tipOf(number: number): string {
  const stage = (levels as unknown as Record<number, CleanStage & { solution: string[] }>)[number];
  const { items, columns, rows, solution } = stage;
  // Of 7 columns, 0 and 1 fall into the first third, 2 to 4 into the second, 5 and 6 into the
  // last.
  const third = (at: number, of: number) => Math.floor((3 * (at + 0.5)) / of);
  const names = solution.slice(0, 5).map((move) => {
    // Colours go by the place in items, not in the answer, so the move is traced back to its item.
    const item = items.find((one) => tapWord(stage, one) === move)!;
    const region = regions[3 * third(item.mouth[1], rows) + third(item.mouth[0], columns)];
    return `${region}的${colourOf(number, items.indexOf(item))[1]}`;
  });
  return `先依次点这些小怪：${names.join('、')}。`;
}

export const texts: LevelWords = (level) => ({
  successTip: praise,
  gameTip: tipOf(2 * level - 1),
  gameTip2: tipOf(2 * level),
});
