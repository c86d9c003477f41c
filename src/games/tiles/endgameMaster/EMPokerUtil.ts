import { DataUtil } from '../../../core/services/DataUtil';
import { EMPokerType, EMPokerCombinationType as Type, EMPokerValue as Value } from './EMDef';

/** Card values, high to low. */
type Values = readonly number[];

const isJoker = (value: number) => value >= Value.小王;

/** The runs of equal values. */
function runsOf(values: Values): number[][] {
  const runs: number[][] = [];
  for (const [i, value] of values.entries())
    if (value === values[i - 1]) runs.at(-1)!.push(value);
    else runs.push([value]);
  return runs;
}

/** At least `least` groups of `size` equal cards, each one below the last, without twos and jokers. */
const isChain = (values: Values, size: number, least: number) =>
  values.length >= size * least &&
  values.length % size === 0 &&
  values[0] < Value.二 &&
  values.every((value, i) => value === values[0] - Math.floor(i / size));

/** The rule book: what a set of cards is, and what beats what. */
export class EMPokerUtil {
  static getPokerRealValue(face: number, suit: EMPokerType): Value {
    if (suit === EMPokerType.王) return face === 1 ? Value.大王 : Value.小王;
    return face <= 2 ? Value.K + face : face - 2;
  }
  static sortBig2Samll(values: number[]): number[] {
    return values.sort((a, b) => b - a);
  }

  /** Sorts the list. `max` is the hand's key; the joker bomb has none. */
  static judgeCardType(values?: number[]): { type: Type; max?: number } {
    if (!values?.length) return { type: Type.无效手牌 };
    const [type, name] = classify(EMPokerUtil.sortBig2Samll(values));
    if (name) console.log(`牌型:${name}`);
    return type === Type.王炸 ? { type } : { type, max: Math.max(...DataUtil.getArrayMost(values)) };
  }

  /** Whether `next` may be played on `last`. The lengths of chains are not compared. */
  static compareCard(last: number[] | undefined, next: number[]): boolean {
    const [lying, played] = [EMPokerUtil.judgeCardType(last), EMPokerUtil.judgeCardType(next)];
    if (played.type === Type.无效手牌 || lying.type === Type.王炸) return false;
    if (lying.type === Type.无效手牌 || played.type === Type.王炸) return true;
    return lying.type === played.type ? played.max! > lying.max! : played.type === Type.炸弹;
  }

  /** The groups of exactly that many equal cards, the highest first: a longer run is never split. */
  static getSameCardFromNum(values: Values, count: number): number[][] {
    return runsOf(values).filter((run) => run.length === count);
  }
  static getBomb = (values: Values) => EMPokerUtil.getSameCardFromNum(values, 4);
  static getThree = (values: Values) => EMPokerUtil.getSameCardFromNum(values, 3);
  static getPair = (values: Values) => EMPokerUtil.getSameCardFromNum(values, 2);
  static getSingle = (values: Values) => EMPokerUtil.getSameCardFromNum(values, 1);
  static getKingBomb = (values: Values) => values.filter(isJoker);
}

const checkAllCardSame = (values: Values) => values.every((value) => value === values[0]);
const checkKingBomb = (values: Values) => values.length === 2 && values.every(isJoker);
const checkContinuousSingle = (values: Values) => isChain(values, 1, 5);
const checkContinuousDouble = (values: Values) => isChain(values, 2, 3);
const checkAirplane = (values: Values) => isChain(values, 3, 2);
const checkThreeOne = (values: Values) =>
  values.length <= 5 && runsOf(values).length === 2 && EMPokerUtil.getThree(values).length === 1;
const checkFourWithTwo = (values: Values) => values.length === 6 && EMPokerUtil.getBomb(values).length === 1;

function checkAirplaneWithWing(values: Values): boolean {
  if (values.length < 8 || EMPokerUtil.getBomb(values).length) return false;
  const body = EMPokerUtil.getThree(values).flat();
  const wings = values.filter((value) => !body.includes(value));
  if (!checkAirplane(body)) {
    if (checkAirplane(body.slice(0, -3))) wings.push(...body.splice(-3));
    else if (checkAirplane(body.slice(3))) wings.push(...body.splice(0, 3));
    else return false;
  }
  const threes = body.length / 3;
  if (wings.length === threes) return wings.filter(isJoker).length < 2;
  return wings.length === 2 * threes && wings.every((value, i) => value === wings[i - (i % 2)]);
}

const ofEqualCards: [Type, string][] = [
  [Type.单张, '单张'],
  [Type.对子, '对子'],
  [Type.三张, '三张'],
  [Type.炸弹, '炸弹'],
];

/** The type, and its name in the log. */
function classify(values: Values): [Type, string?] {
  const n = values.length;
  if (checkKingBomb(values)) return [Type.王炸, '王炸'];
  if (n <= 4 && checkAllCardSame(values)) return ofEqualCards[n - 1];
  if (checkThreeOne(values)) return n === 4 ? [Type.三带一, '三带一张'] : [Type.三带二, '三带一对'];
  if (checkContinuousSingle(values)) return [Type.顺子, `${n < 7 ? '顺子' : '单顺'}${n}张.`];
  if (checkContinuousDouble(values)) return [Type.连对, n === 6 ? '连对(3对)' : `连对${n / 2}对`];
  if (checkAirplane(values)) return [Type.飞机, '飞机'];
  if (checkAirplaneWithWing(values)) return [Type.飞机带翅膀, '飞机带翅膀'];
  if (checkFourWithTwo(values)) return [Type.四带二, '4带2'];
  return [Type.无效手牌];
}
