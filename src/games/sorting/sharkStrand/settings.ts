/*
 * Sets the size of the beach, the sounds and the boats' ways in and out for the packing kit.
 */
import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';
import { SharkType } from './SharkStrandEvent';

/**
 * `Orange` is the last shark in its enum, so its value 7 is also the number of kinds.
 */
export const settings: PackingSettings = {
  kinds: SharkType.Orange,
  mapLine: 5,
  mapRow: 6,
  gridWidth: 94,
  gridHeight: 114,
  tapSound: '点击鱼音效',
  remainingText: '剩余鲨鱼：',
  refusesSliding: true,
  traffic: {
    start: { x: -1100, y: 30 },
    next: { x: -470, y: 0 },
    stop: { x: 0, y: -60 },
    door: { x: 0, y: -10 },
    board: { settle: 0.2, motion: 'shangche' },
    leave: { sound: '船开走音效', goAt: 0.3, nextAt: 0.3, seconds: 1 },
  },
};
