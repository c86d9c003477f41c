/*
 * Holds the measures, texts, sounds and car timings of one packing-grid game as a plain object;
 * the game's bundle and its level maker both read it, so a change here reaches play and generated
 * stages alike.
 */
import { ease } from '../../../engine/ease';
import type { PackingSettings } from '../../../kits/packingGrid/PackingDef';
import { RoleType } from './GetIntoCarEvent';

export const settings: PackingSettings = {
  kinds: RoleType.Empress,
  mapLine: 7,
  mapRow: 7,
  gridWidth: 77,
  gridHeight: 69,
  tapSound: '人物',
  remainingText: '剩余殿下：',
  slotLift: 10,
  refusesSliding: true,
  traffic: {
    start: { x: -1100, y: 0 },
    next: { x: -450, y: 0 },
    stop: { x: 0, y: 0 },
    comeEase: ease.quadOut,
    arriveSound: '进站',
    door: { x: 90, y: -10 },
    board: { wait: 0.1, settle: 0.2, motion: 'shangche' },
    leave: { sound: '喇叭', soundAt: 0.3, goAt: 0.6, nextAt: 0.9, seconds: 1, ease: ease.quadIn },
  },
};
