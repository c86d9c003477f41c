/*
 * Makes the boards of the tapping game: row i of plan gives record i its title and room, makeScene
 * fills the room, and the solution taps each target in the middle of its touch box.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { makeScene, settingOf } from '../common/faults/makeScene';
import { topics, twos } from '../common/faults/topics';
import type { RoomName } from '../common/scenes/rooms';
import { middleOf, touchBoxOf } from '../common/scenes/things';
import { SeekerMasterLevelConfigJson } from './SeekerMasterLevelConfig.json';

const seed = 81;
/** A walk through ten places, each with another way of asking. */
const plan: readonly (readonly [title: string, RoomName])[] = [
  ['帽子', 'bedroom'],
  ['西红柿和草莓', 'kitchen'],
  ['颜色不对的动物', 'forest'],
  ['上下颠倒的东西', 'living'],
  ['不能吃也不能喝的东西', 'market'],
  ['头朝右的动物', 'sea'],
  ['被咬过的食物', 'kitchen'],
  ['会生蛋或产卵的动物', 'park'],
  ['十二生肖里的动物', 'farm'],
  ['只出现一次的东西', 'toyShop'],
];
/** With so few levels, only the first is there to learn. */
const hardnessOf = (i: number) => (i ? 0.5 + i / 18 : 0.2);

export function make(): Record<string, unknown> {
  const all = [...Object.values(topics).flat(), ...twos];
  return Object.fromEntries(
    SeekerMasterLevelConfigJson.map(({ prefabId }, i) => {
      const [title, room] = plan[i];
      const dice = new Dice(seeded(seedOf(seed, 'board', i)));
      // The title must belong to a topic that lists this room, so a new plan row has to respect
      // both.
      const topic = all.find((one) => one.title === title && one.rooms.includes(room))!;
      // Hardness is 0.2 on the first board, then climbs from about 0.56 on the second to 1 on the
      // tenth.
      const scene = makeScene(topic, settingOf(room, i, dice), hardnessOf(i), dice);
      const solution = scene.targets.map((target) => ({ tap: middleOf(touchBoxOf(target)) }));
      return [prefabId, { ...scene, solution, guide: i === 0 || undefined }];
    }),
  );
}
