import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';

export const settings: PackingSettings = {
  kinds: 8,
  mapLine: 6,
  mapRow: 6,
  pitch: { x: 90.5, y: 91 },
  tapSound: '点击水果音效',
  remainingText: '当前剩余小鸡：',
  videoReason: '运送小鸡',
  slotLift: 20,
  refusesSliding: true,
  slotEveryStage: true,
  traffic: {
    start: { x: -1200, y: -60 },
    next: { x: -550, y: -60 },
    stop: { x: 100, y: -60 },
    door: { x: -100, y: -10 },
    board: { settle: 0.05 },
    leave: { sound: '卡车开走音效', goAt: 0.3, nextAt: 0.3, seconds: 1 },
  },
};
