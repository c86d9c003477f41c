import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { makeScene, settingOf } from '../common/faults/makeScene';
import { topics } from '../common/faults/topics';
import type { RoomName } from '../common/scenes/rooms';
import { middleOf, touchBoxOf } from '../common/scenes/things';
import { SeekerMasterLevelConfigJson } from './SeekerMasterLevelConfig.json';

const seed = 81;
/** A walk through ten places, each with another way of asking. */
const plan: readonly (readonly [title: string, RoomName])[] = [
  ['帽子', 'bedroom'],
  ['海螺', 'sea'],
  ['有轮子的东西', 'street'],
  ['绿色的蔬菜', 'kitchen'],
  ['上下颠倒的东西', 'living'],
  ['颜色不对的动物', 'forest'],
  ['被咬过的食物', 'market'],
  ['有硬壳的动物', 'beach'],
  ['十二生肖里的动物', 'farm'],
  ['只出现一次的东西', 'toyShop'],
];

export function make(): Record<string, unknown> {
  const all = Object.values(topics).flat();
  return Object.fromEntries(
    SeekerMasterLevelConfigJson.map(({ prefabId }, i) => {
      const [title, room] = plan[i];
      const dice = new Dice(seeded(seedOf(seed, 'board', i)));
      const topic = all.find((one) => one.title === title)!;
      const scene = makeScene(topic, settingOf(room, i, dice), 0.1 + i / 10, dice);
      const solution = scene.targets.map((target) => ({ tap: middleOf(touchBoxOf(target)) }));
      return [prefabId, { ...scene, solution, guide: i === 0 || undefined }];
    }),
  );
}
