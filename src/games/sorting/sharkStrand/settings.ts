import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';

export const settings: PackingSettings = {
  kinds: 7,
  mapLine: 5,
  mapRow: 6,
  pitch: { x: 94, y: 114 },
  tapSound: '点击鱼音效',
  remainingText: '剩余鲨叉：',
  videoReason: '鲨鱼搁浅',
  refusesSliding: true,
  slotEveryStage: true,
  traffic: {
    start: { x: -1100, y: 30 },
    next: { x: -470, y: 0 },
    stop: { x: 0, y: -60 },
    door: { x: 0, y: -10 },
    board: { settle: 0.2, motion: 'shangche' },
    leave: { sound: '船开走音效', goAt: 0.3, nextAt: 0.3, seconds: 1 },
  },
};
