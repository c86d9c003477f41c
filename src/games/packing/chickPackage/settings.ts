/*
 * Gives the shared packing grid its measures, sounds, texts and the points of the trucks' way,
 * from x −1200 by −550 to the stop at 100.
 */
import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';
import { ChickType } from './ChickPackageEvent';

/**
 * Grey is 8 and None takes 0, so the last member doubles as the number of kinds.
 */
export const settings: PackingSettings = {
  kinds: ChickType.Grey,
  mapLine: 6,
  mapRow: 6,
  gridWidth: 90.5,
  gridHeight: 91,
  tapSound: '点击水果音效',
  remainingText: '当前剩余小鸡：',
  slotLift: 20,
  refusesSliding: true,
  traffic: {
    start: { x: -1200, y: -60 },
    next: { x: -550, y: -60 },
    stop: { x: 100, y: -60 },
    door: { x: -100, y: -10 },
    board: { settle: 0.05 },
    leave: { sound: '卡车开走音效', goAt: 0.3, nextAt: 0.3, seconds: 1 },
  },
};
