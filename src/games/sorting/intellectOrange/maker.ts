import { makeOranges } from '../common/makers/oranges';
import type { OrangeLevel } from '../common/oranges/model';
import { IntellectOrangeLevelConfigJson } from './IntellectOrangeLevelConfig.json';

const plans = [
  'edges 3',
  'twice 4',
  'out 4',
  'small 5',
  'twice 8',
  'shift 5',
  'small 8',
  'only 6',
  'shift 8',
  'only 8',
];

export const make = (): Record<number, OrangeLevel> =>
  Object.fromEntries(
    IntellectOrangeLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeOranges(`intellectOrange ${i}`, plans[i])]),
  );
