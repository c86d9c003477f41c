/*
 * Makes one level for each catalogue record, keyed by prefabId.
 */
import { makeOranges } from '../common/makers/oranges';
import type { OrangeLevel } from '../common/oranges/model';
import { IntellectOrangeLevelConfigJson } from './IntellectOrangeLevelConfig.json';

/**
 * Matched to the records by position, so ten ids need ten plans in the same order.
 */
const plans = [
  'edges 3',
  'twice 4',
  'out 4',
  'small 5',
  'corners 5 7',
  'laid 5',
  'shift 5 8',
  'only 6 9',
  'shift 7 10',
  'last 7',
];

export const make = (): Record<number, OrangeLevel> =>
  Object.fromEntries(
    IntellectOrangeLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeOranges(`intellectOrange ${i}`, plans[i])]),
  );
