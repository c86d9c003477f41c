/*
 * Supplies each level's words: fixed praise, a task line, and a tip that depends on whether the
 * level is listed in the table of cracked screws. Levels outside that table also get an answer,
 * which names the part of the wall where the solution's first move begins.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { readMove, wall } from '../common/boards/board';
import { boards } from '../common/boards/boards';

/** The prefab before the first board's. */
export const base = 27800;

const moving = '选中螺丝，点空孔移过去，\n让所有铁板都掉下来。';
const usual = `${moving}\n铁板碰到钥匙就能开锁。`;
const middle = '最中间的螺丝，\n原地点击六次就会碎掉。';
const banana = `${moving}\n香蕉上的螺丝，\n原地点击六次会碎掉。`;
const bell = `${moving}\n右边铃铛上方的螺丝，\n原地点击六次会碎掉。`;
const tips: Record<number, string> = { 2: middle, 35: middle, 24: banana, 27: banana, 26: bell, 29: bell };

const regions = ['左上', '上方', '右上', '左边', '中间', '右边', '左下', '下方', '右下'];

/** Which screw the answer begins with. */
function firstStep(prefabId: number): string {
  const { holes, solution } = boards[prefabId - base];
  // Entries of the solution that are not strings are passed over, since readMove needs a written
  // move; its first element is the index of a hole.
  const [x, y] = holes[readMove(solution.find((move) => typeof move === 'string')!)[0]];
  // A share of exactly 1 would fall into a fourth part, so it is held in the last.
  const third = (share: number) => Math.min(2, Math.floor(3 * share));
  // Rows are counted from the top and columns from the left: a hole at 0, 0 has shares 0.5 and
  // 0.5, so thirds 1 and 1, and index 4 is the middle.
  const region = regions[3 * third(0.5 - y / wall.height) + third(0.5 + x / wall.width)];
  return `先动${region}的螺丝。`;
}

export const texts: LevelWords = (level, prefabId) => ({
  successTip: ['干得漂亮！', '铁板全掉下来啦！', '先后顺序想得真清楚！'],
  task: tips[level] ? '有裂纹的螺丝，连点会碎' : '移走螺丝，让铁板都掉下来',
  gameTip: tips[level] ?? usual,
  ...(!tips[level] && { gameAnswer: firstStep(prefabId) }),
});
