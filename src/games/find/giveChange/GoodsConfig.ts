export interface GoodInfo {
  goodId: number;
  /** Which of the customer's lines goes with it. */
  SMDialog: number;
  goodName: string;
  /** In yuan. */
  price: number;
}

const prices: readonly (readonly [name: string, yuan: number])[] = [
  ['ys口红', 236],
  ['红色高跟鞋', 362],
  ['螺蛳粉', 27],
  ['孙子兵法', 48],
  ['水晶烟灰缸', 66],
  ['猪脚面', 24],
  ['洗面奶', 88.5],
  ['祛痘灵', 128.5],
  ['面膜', 267],
  ['生发剂', 88.8],
  ['护肝片', 222.2],
  ['眼药水', 57.4],
  ['DA钙奶', 12.5],
  ['等离子电视', 888.8],
  ['高尔夫球杆', 666.6],
  ['冻鱼', 40],
  ['小灵通', 388],
  ['发胶', 109],
  ['面包车', 258],
  ['蓝帽子', 16],
  ['方向盘', 78],
  ['唱歌玩具', 99],
  ['巧克力礼盒', 131.4],
  ['旋转彩妆盘', 520],
  ['卡通手摇扇', 108],
  ['购物袋', 5],
  ['矿泉水瓶', 0.1],
  ['蛋白粉', 226],
  ['哑铃', 89],
  ['鸡胸肉', 13],
];

export const GoodsConfig = {
  // No record has the number 7.
  goodInfo: prices.map(
    ([goodName, price], i): GoodInfo => ({ goodId: i < 6 ? i + 1 : i + 2, SMDialog: i % 3, goodName, price }),
  ),
};

/** Levels name goods by their place in the table, from 1. */
export const goodOf = (goodId: number): GoodInfo | undefined => GoodsConfig.goodInfo[goodId - 1];

/** All sums are made in whole fen. */
export const fenOf = (yuan: number) => Math.round(yuan * 100);
export const noteValue = 10000;
export const priceOf = (goods: readonly number[]) => goods.reduce((sum, id) => sum + fenOf(goodOf(id)?.price ?? 0), 0);
