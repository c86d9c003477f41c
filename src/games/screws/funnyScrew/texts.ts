import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { boards } from '../common/boards/boards';

/** The prefab before the first board's. */
export const base = 27800;

const moving = '选中螺丝，点空孔移过去，\n让所有铁板都掉下来。';
const middle = '最中间的螺丝，\n原地点击六次就会碎掉。';
const banana = `${moving}\n香蕉上的螺丝，\n原地点击六次会碎掉。`;
const bell = `${moving}\n右边铃铛上方的螺丝，\n原地点击六次会碎掉。`;
const tips: Record<number, string> = { 2: middle, 35: middle, 24: banana, 27: banana, 26: bell, 29: bell };

/** Only some boards have a key. */
const usual = (prefabId: number) => (boards[prefabId - base].key ? `${moving}\n铁板碰到钥匙就能开锁。` : moving);

export const texts: LevelWords = (level, prefabId) => ({
  successTip: '干得漂亮！',
  task: tips[level] ? '有裂纹的螺丝，连点会碎' : '移走螺丝，让铁板都掉下来',
  gameTip: tips[level] ?? usual(prefabId),
});
