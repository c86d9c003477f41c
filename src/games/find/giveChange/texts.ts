import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { noteValue, priceOf } from './GoodsConfig';
import type { ChangeLevel } from './things';

const praise = ['一分不差，真会算！', '金牌收银员就是你！', '顾客满意地走啦！'];

export const texts: LevelWords<ChangeLevel> = (_level, _prefabId, board) => {
  const { goods, payMoneyNum } = board;
  const [price, paid] = [priceOf(goods), payMoneyNum * noteValue];
  return {
    // Once the notes are in the till, nothing else tells how many they were.
    task: `拖扫码枪扫货，顾客付${paid / 100}元`,
    successTip: praise,
    gameTip: `一共${price / 100}元，顾客付了${paid / 100}元。把货款拖进钱箱，桌上正好留下${(paid - price) / 100}元。`,
  };
};
