import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { circleBoardFor, type Feature } from '../common/circleCat/drafts';
import { catMouseLevels } from './catMouse/plans';
import { countingLevels } from './scenes/plans';
import { TwoPersonGameLevelConfigJson } from './TwoPersonGameLevelConfig.json';

const circles: readonly (readonly Feature[])[] = [
  ['first steps'],
  ['open'],
  ['broken ring'],
  ['hole'],
  ['narrow'],
  ['off-centre'],
  ['hole', 'broken ring'],
  ['bare'],
  ['holes'],
  ['off-centre', 'hole'],
];
const grounds = ['meadow', 'beach', 'autumn', 'snow', 'dusk'] as const;

function circleLevels() {
  const used = new Set<string>();
  return circles.map((features, i) => {
    const wish = { features, rate: 0.92 - 0.035 * i, mostRows: i < 2 ? 7 + 2 * i : 11, isDuel: true };
    const board = circleBoardFor(wish, new Dice(seeded(seedOf(2111, i))), used);
    return [11 + i, { ground: grounds[i % 5], ...board }] as const;
  });
}

export const make = () =>
  Object.fromEntries(
    [...catMouseLevels(), ...circleLevels(), ...countingLevels()].map(([level, data]) => [
      TwoPersonGameLevelConfigJson[level - 1].prefabId,
      data,
    ]),
  );
