/*
 * Lists the orders as plain data: three to start a game, with 9, 18 or 36 bags, and two
 * supplements with 3 or 5; `is_Video` marks those given for a video.
 */
import { ORDER_TYPE, type Order } from './WuGui_Data';

const { SELECT, BU_CHONG } = ORDER_TYPE;

/** The orders, in the order in which they are offered. */
export const WuGui_Order: { readonly data: readonly Order[] } = {
  data: [
    { id: 1, name: '普通订单', type: SELECT, level: 0, gift_count: 9, is_Video: 0 },
    { id: 2, name: '高级订单', type: SELECT, level: 1, gift_count: 18, is_Video: 1 },
    { id: 3, name: '豪华订单', type: SELECT, level: 2, gift_count: 36, is_Video: 1 },
    { id: 4, name: '普通订单', type: BU_CHONG, level: 0, gift_count: 3, is_Video: 0 },
    { id: 5, name: '高级订单', type: BU_CHONG, level: 1, gift_count: 5, is_Video: 1 },
  ],
};
