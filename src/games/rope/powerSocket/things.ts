import type { Spot } from '../../../engine/geometry';
import type { Block, LoosePlug } from '../common/plugs/pieces';

export const applianceNames = {
  television: '电视机',
  radio: '收音机',
  robot: '机器人',
  fax: '传真机',
  projector: '放映机',
  keyboard: '电子琴',
  computer: '电脑',
  console: '游戏机',
  printer: '打印机',
  train: '小火车',
} as const;
export type Appliance = keyof typeof applianceNames;

export type Trick = 'plain' | 'swipe' | 'rub' | 'turn';

export function trickOf(prefabId: number): Trick {
  const n = prefabId - 94000;
  if (n >= 23) return (['plain', 'turn', 'rub', 'plain', 'swipe'] as const)[(n - 23) % 5];
  if (n > 20) return n === 21 ? 'rub' : 'turn';
  return n > 3 && n % 5 === 3 ? 'swipe' : 'plain';
}

/** The appliance that a level is about: from 94023 on the same for five in a row. */
export function starOf(prefabId: number): Appliance {
  const n = prefabId - 94000;
  const all = Object.keys(applianceNames) as Appliance[];
  return all[(n >= 23 ? Math.floor((n - 23) / 5) : 3 * (n - 1)) % all.length];
}

/** The room, and who lives there: at first another one for every second level, later one for each appliance. */
export function homeOf(prefabId: number): number {
  const n = prefabId % 1000;
  return n >= 23 ? Math.floor((n - 23) / 5) + 11 : Math.floor((n - 1) / 2);
}

export interface PowerLevel {
  wall: Block;
  /** One that is `turned` lies with its face to the wall. */
  strips: (Block & { plug: LoosePlug; turned?: boolean })[];
  /** One that `leaves` can be swiped away. */
  items: (LoosePlug & { what: Appliance; leaves?: boolean })[];
  /** A pig whose snout becomes a live socket. */
  pig?: Spot;
  /** The way that the hand shows, or a place that it taps twice. */
  guide?: Spot[];
}

/** Where the i-th of `count` appliances has its feet. */
export const standOf = (i: number, count: number): Spot => [
  Math.round((i - (count - 1) / 2) * Math.min(250, 700 / count)),
  -512,
];
