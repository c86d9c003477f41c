import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { Solved } from '../../../kits/gameBundle';
import { noteValue, priceOf } from './GoodsConfig';
import { type ChangeLevel, nameOf } from './things';

const praise = ['一分不差，真会算！', '金牌收银员就是你！', '顾客满意地走啦！'];

/** "3个2毛" for "give 20" three times. */
function piecesOf(moves: readonly string[]): string {
  const given = moves.filter((move) => move.startsWith('give')).map((move) => Number(move.split(' ')[1]));
  return [...new Set(given)]
    .map((fen) => `${given.filter((one) => one === fen).length}${fen < 100 ? '个' : '张'}${nameOf(fen)}`)
    .join('、');
}

/** What to take from the desk, and all that lies there in the end. */
function answerOf({ payMoneyNum, solution = [] }: ChangeLevel & Solved): string {
  const moves = solution.filter((move) => typeof move === 'string');
  const taken = moves.filter((move) => move === 'take').length;
  const kept = taken < payMoneyNum && `${payMoneyNum - taken}张100元`;
  const change = [kept, piecesOf(moves)].filter(Boolean).join('、');
  return `收走${taken}张100元，${change ? `桌上只放${change}` : '什么也不用找'}。`;
}

export const texts: LevelWords<ChangeLevel> = (_level, _prefabId, board) => {
  const { goods, payMoneyNum } = board;
  const [price, paid] = [priceOf(goods), payMoneyNum * noteValue];
  return {
    // Once the notes are in the till, nothing else tells how many they were.
    task: `拖扫码枪扫商品，顾客付${paid / 100}元`,
    successTip: praise,
    gameTip: `一共${price / 100}元，顾客付了${paid / 100}元。把货款拖进钱箱，桌上正好留下${(paid - price) / 100}元。`,
    gameAnswer: answerOf(board),
  };
};
