import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { colourOf } from './art';
import levels from './levels.json';
import { type CleanStage, rounds } from './things';

const praise = ['一尘不染！', '清理得真干净！', '你就是清扫高手！'];
const regions = ['左上', '上方', '右上', '左边', '中间', '右边', '左下', '下方', '右下'];

/** Names the first items of the answer by colour, and by where their mouths are. */
function tipOf(number: number): string {
  const { items, columns, rows } = (levels as unknown as Record<number, CleanStage>)[number];
  const third = (at: number, of: number) => Math.floor((3 * (at + 0.5)) / of);
  const names = rounds(items)!
    .flat()
    .slice(0, 5)
    .map((item) => {
      const region = regions[3 * third(item.mouth[1], rows) + third(item.mouth[0], columns)];
      return `${region}的${colourOf(number, items.indexOf(item))[1]}`;
    });
  return `先依次点这些小怪：${names.join('、')}`;
}

export const texts: LevelWords = (level) => ({
  successTip: praise,
  gameTip: tipOf(2 * level - 1),
  gameTip2: tipOf(2 * level),
});
