/*
 * Plain data for a packing grid of six lines by six rows: cell size, sound and label, and the
 * places and timings of what comes and leaves.
 */
import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';
import { FruitType } from './FruitPackageEvent';

export const settings: PackingSettings = {
  kinds: FruitType.Starfruit,
  mapLine: 6,
  mapRow: 6,
  gridWidth: 90.5,
  gridHeight: 91,
  tapSound: '点击水果音效',
  remainingText: '当前剩余水果：',
  traffic: {
    start: { x: -920, y: 30 },
    next: { x: -450, y: 30 },
    stop: { x: 0, y: 30 },
    door: { x: 0, y: 100 },
    board: { settle: 0.3, rest: 0.3 },
    leave: { sound: '装满3个打包音效', goAt: 0.3, nextAt: 0.3, seconds: 1.5 },
  },
};
