/*
 * Sets up a grid of 6 by 6 cells and a road on which carts pass x -900, -550, -100 and 120, all at
 * y 100.
 */
import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';
import { BrickType } from './MovingBricksEvent';

export const settings: PackingSettings = {
  kinds: BrickType.Grey,
  mapLine: 6,
  mapRow: 6,
  gridWidth: 90.5,
  gridHeight: 91,
  tapSound: '点击水果音效',
  remainingText: '当前剩余砖块：',
  slotLift: 20,
  traffic: {
    start: { x: -900, y: 100 },
    next: { x: -550, y: 100 },
    stop: { x: -100, y: 100 },
    door: { x: 120, y: 100 },
    board: { settle: 0.25 },
    leave: { sound: '装满3个打包音效', goAt: 0, nextAt: 1, seconds: 4 },
  },
};
