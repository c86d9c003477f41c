import { PokerComposeBoardType } from '../common/compose/boards';

const { 默认开启, 临时槽位, 等级解锁 } = PokerComposeBoardType;

export const wellSize = [130, 240] as const;

/** Eight places from the start, two for a video, and one for each goal of the round. */
export const places = Array.from({ length: 15 }, (_, i) => ({
  boardId: i < 8 ? i + 1 : i < 10 ? 9993 + i : 91 + i,
  boardType: i < 8 ? 默认开启 : i < 10 ? 临时槽位 : 等级解锁,
  x: 140 * (i % 5) - 280,
  y: 265 - 252 * Math.floor(i / 5),
}));
