/*
 * Makes the boards of the search game together with their solutions. Row i of plan goes with
 * record i; its topic and room are made into a scene, from which well-spread hiding places are
 * kept as targets.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { makeScene, settingOf } from '../common/faults/makeScene';
import { topics } from '../common/faults/topics';
import { passOver } from '../common/lens/LensDef';
import { isGoodHideout, placeOf } from '../common/lens/roomPlaces';
import { firstOf, spread } from '../common/lens/spread';
import type { RoomName } from '../common/scenes/rooms';
import { SearchMasterLevelConfigJson } from './SearchMasterLevelConfig.json';

/**
 * The dice of every board start from this number, so a change makes all boards anew.
 */
const seed = 84;
/** At first the shape in the dark gives a thing away; later only the light tells. */
const plan: readonly (readonly [title: string, RoomName, count: number, tiny: number])[] = [
  ['帽子', 'bedroom', 3, 0],
  ['乐器', 'living', 4, 0],
  ['有轮子的东西', 'street', 5, 0],
  ['海螺', 'sea', 5, 1],
  ['绿色的蔬菜', 'kitchen', 5, 1],
  ['有硬壳的动物', 'beach', 6, 1],
  ['上下颠倒的东西', 'toyShop', 6, 0],
  ['十二生肖里的动物', 'farm', 7, 2],
  ['颜色不对的动物', 'forest', 7, 0],
  ['被咬过的食物', 'market', 8, 2],
];

/** The main line introduces the game with this board: a hand shows the gesture there, too. */
const mainLineFirst = 208403;

export function make(): Record<string, unknown> {
  const all = Object.values(topics).flat();
  return Object.fromEntries(
    SearchMasterLevelConfigJson.map(({ prefabId }, i) => {
      const [title, room, count, tiny] = plan[i];
      // Seeded by the index, so the throws of one row don't shift those of another.
      const dice = new Dice(seeded(seedOf(seed, 'board', i)));
      const topic = all.find((one) => one.title === title)!;
      const setting = settingOf(room, i, dice);
      // Undefined means that too few good hideouts were left, and firstOf tries again; the dice
      // have moved on by then, so the next scene can differ.
      const board = firstOf(title, () => {
        // The third argument climbs from 0.1 on the first board to 1 on the tenth.
        const { targets, others } = makeScene(topic, setting, 0.1 + i / 10, dice);
        const places = targets.map((thing) => ({ ...placeOf(thing), thing }));
        const kept = spread(places.filter(isGoodHideout), count).map(({ thing }) => thing);
        return kept.length === count ? { targets: kept, others } : undefined;
      });
      // The last ones are tiny, by the same count as in searchLevel: with count 7 and tiny 2, k 5
      // and 6.
      const solution = board.targets.map((_, k) => passOver(k, k >= count - tiny));
      const idea = topic.idea + (tiny ? ', tiny' : '');
      return [
        prefabId,
        {
          idea,
          title,
          ...setting,
          ...board,
          tiny,
          guide: i === 0 || prefabId === mainLineFirst || undefined,
          solution,
        },
      ];
    }),
  );
}
