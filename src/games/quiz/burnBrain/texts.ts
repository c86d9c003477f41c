/*
 * Writes the Chinese texts of each level from its stored data, which is looked up by prefab id,
 * while the level number decides how much is explained. Tips are derived from the stored solution:
 * a chase becomes a list of directions, a cup puzzle a count per round.
 */
import type { LevelTexts } from '../../../core/catalogue/levelRecords';
import { BBPlayerType, type BrainLevel, type ChaseLevel, type CupLevel, frail, type Line, startPoints } from './BBDef';
import { castOf } from './castOf';
import levels from './levels.json';

/** The tips of so many levels are pictures. */
const pictured = 10;

/**
 * Compares each point with the one before: from (0, 0) to (-186, 226) the signs are -1 and 1,
 * which gives 左上. An equal coordinate adds no word, and rubbing leaves the position as it was.
 */
function directions({ points, solution }: ChaseLevel): string {
  let [x, y] = points[startPoints[0]];
  const words = solution.map((move) => {
    if (move === 'rub') return '先擦掉路上的红漆';
    const [toX, toY] = points[Number(move)];
    const word = ['左', '', '右'][Math.sign(toX - x) + 1] + ['下', '', '上'][Math.sign(toY - y) + 1];
    [x, y] = [toX, toY];
    return word;
  });
  const line = words.join('，');
  // The window may break a long line within 左上.
  const middle = line.indexOf('，', line.length / 2 - 2) + 1;
  // Eight words of two characters make 23; the search from 9 finds the comma at 11, so four words
  // stand on each line.
  return words.length > 7 ? `${line.slice(0, middle)}\n${line.slice(middle)}` : line;
}

function cupRounds({ solution }: CupLevel): string {
  const turned = new Set<string>();
  const rounds = solution.map((move, i) => {
    const picked = move.split(',');
    // Has to be counted before the cups are turned below. With 0, 1 and 2 down, the move "3,0,1"
    // is one upright cup and two turned ones.
    const down = picked.filter((cup) => turned.has(cup)).length;
    for (const cup of picked) if (!turned.delete(cup)) turned.add(cup);
    const parts = [picked.length > down && `${picked.length - down}个朝上的`, down && `${down}个朝下的`];
    return `第${i + 1}轮：翻${parts.filter(Boolean).join('、')}`;
  });
  return rounds.join('\n');
}

/** The first level, and from 141 on those with which a festival begins the game anew. */
const isFirst = (level: number) => level === 1 || level === 141;
const isLesson = (level: number) => level <= 20 || level > 140;

/**
 * The order decides: paint and rotten bridges come before all else, and both colours together
 * before either alone. Boards past the lessons name only the pursuer's habit.
 */
function taskOf({ lines, pursuer, rub }: ChaseLevel, level: number, chaser: string): string {
  const has = (who: Line[2]) => lines.some((line) => line[2] === who);
  if (rub !== undefined) return '红漆还没干，擦擦看';
  if (has(frail)) return '朽木桥走过一次就会塌';
  if (isFirst(level)) return '点圆石走一步，逃回家里';
  if (isLesson(level) && has(BBPlayerType.自己) && has(BBPlayerType.AI)) return `蓝桥归你走，红路归${chaser}`;
  if (isLesson(level) && has(BBPlayerType.自己)) return '蓝色小桥只有你能走';
  if (isLesson(level) && has(BBPlayerType.AI)) return `红色的路只有${chaser}能走`;
  return pursuer === 'hunter' ? `当心${chaser}抄近路，快回家` : `${chaser}跟着脚印追来，快回家`;
}

export const texts: LevelTexts = (level, prefabId) => {
  const data = (levels as unknown as Record<number, BrainLevel>)[prefabId];
  if ('cups' in data)
    return { successTip: '一个不落，全翻过来啦！', task: '把杯子全部翻过来', gameTip: cupRounds(data) };
  const { chaserName, chasedName } = castOf(prefabId);
  return {
    successTip: `${chasedName}平安到家啦！`,
    task: taskOf(data, level, chaserName),
    gameTip: level > pictured ? directions(data) : '',
  };
};
