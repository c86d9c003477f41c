import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';

export const settings: PackingSettings = {
  kinds: 10,
  mapLine: 6,
  mapRow: 6,
  pitch: { x: 90.5, y: 91 },
  tapSound: '点击水果音效',
  remainingText: '当前剩余砖块：',
  videoReason: '排队搬砖',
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
