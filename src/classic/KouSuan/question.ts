/*
 * Draws random arithmetic questions. createQuestion picks one of the type's kinds and a symbol,
 * and the maker of that kind returns operands and answer, which are laid over default values. Many
 * makers work backwards from the result, so that divisions come out even and differences never
 * fall below zero. Decimals are drawn as integers and divided at the end, which keeps them equal
 * to what a player's entry is read as.
 */
import { Math_Util } from '../../store/utils/Math_Util';
import { MATH_TYPE, type Question, type QuestionType } from './KouSuan_Data';

/** Both ends included. */
const from = (low: number, high: number) => Math_Util.Create_Random(low, high + 1);
/**
 * Like from above, this counts on Create_Random leaving out its upper bound; otherwise the index
 * could run past the list.
 */
const oneOf = <T>(list: readonly T[]): T => list[Math_Util.Create_Random(0, list.length)];
const tenOrHundred = () => oneOf([10, 100]);
/** Draws again until it fits. */
function until<T>(draw: () => T, fits: (value: T) => boolean): T {
  // There is no limit on the draws, so the condition must be one that some draw can meet.
  let value = draw();
  while (!fits(value)) value = draw();
  return value;
}
/**
 * The sign itself is the answer, and isRight compares it as text.
 */
const sign = (a: number, b: number) => (a > b ? '>' : a < b ? '<' : '=');

type Parts = Partial<Pick<Question, 'num_1' | 'num_2' | 'num_3' | 'math' | 'answer'>>;
/** `math`: the operator drawn, or the type's first symbol; M: the type's upper bound. */
type Maker = (math: string, M: number) => Parts;

const compared = (math: string, num_1: number, num_2: number) => ({ num_1, num_2, math, answer: sign(num_1, num_2) });
const multiplied = (math: string, num_1: number, num_2: number) => ({ num_1, num_2, math, answer: num_1 * num_2 });
/**
 * Takes the divisor and the quotient and multiplies them for the dividend, so nothing remains: 7
 * and 8 give 56 ÷ 7 = 8.
 */
const divided = (math: string, num_2: number, answer: number) => ({ num_1: num_2 * answer, num_2, math, answer });
/** Sums and differences of hundredths are exact. */
const added = (math: string, a: number, b: number, unit = 1) => ({
  num_1: a / unit,
  num_2: b / unit,
  math,
  answer: (math === '+' ? a + b : a - b) / unit,
});

const makers: Partial<Record<MATH_TYPE, Maker>> = {
  [MATH_TYPE.JIA_JIAN]: (math, M) => {
    const a = from(1, M);
    // Keeps the result between 0 and M. With M = 20 and a = 13, at most 7 is added and at most 13
    // taken away.
    return added(math, a, math === '+' ? from(0, M - a) : from(1, a));
  },
  [MATH_TYPE.DA_XIAO]: (math, M) => compared(math, from(0, M), from(0, M)),
  [MATH_TYPE.CHENG]: (math, M) => multiplied(math, from(1, M), from(1, M)),
  [MATH_TYPE.CHU]: (math, M) => divided(math, from(1, M), from(1, M)),
  [MATH_TYPE.DAXIAO_QIAN_BAI]: (math, M) => {
    // Each side draws its own factor, so 9 × 100 may stand against 2 × 1000 and the leading digit
    // alone does not decide.
    const round = () => from(1, M) * oneOf([100, 1000]);
    return compared(math, round(), round());
  },
  [MATH_TYPE.CHU_YUSHU]: (math, M) => {
    // Nothing would remain of a division by 1.
    const num_2 = from(2, M);
    const num_3 = from(1, M);
    // The remainder is asked for, and num_3 carries the quotient. It stays from 1 to num_2 - 1:
    // divisor 6, quotient 4 and remainder 5 give 29.
    const answer = from(1, num_2 - 1);
    return { num_1: num_2 * num_3 + answer, num_2, num_3, math, answer };
  },
  [MATH_TYPE.JIA_JIAN_23]: (math) => {
    const [low, high] = oneOf([
      [10, 99],
      [100, 999],
    ]);
    // A difference starts one higher, so that at least low can be taken away and 1 or more is
    // left: the smallest case is 11 - 10.
    const a = math === '-' ? from(low + 1, high) : from(low, high);
    return added(math, a, math === '-' ? from(low, a - 1) : from(low, high));
  },
  [MATH_TYPE.CHENG_1X23]: (math) => multiplied(math, from(1, 9), from(1, 9) * tenOrHundred()),
  [MATH_TYPE.CHU_32_1]: (math) => {
    const by = from(1, 9);
    return divided(math, by, by * tenOrHundred());
  },
  [MATH_TYPE.DAXIAO_DAWEISHU]: (math) => {
    // Both numbers share the unit and so have the same count of digits, 6, 7 or 8; their length
    // does not give the answer away.
    const unit = oneOf([1e5, 1e6, 1e7]);
    return compared(math, from(unit, 10 * unit - 1), from(unit, 10 * unit - 1));
  },
  // This kind and the next bring their own sign and ignore the symbol passed to them.
  [MATH_TYPE.CHEN_DUOWEI_10xN]: () => multiplied('x', from(1, 9) * tenOrHundred(), from(1, 9) * tenOrHundred()),
  [MATH_TYPE.CHU_DUOWEI_N_10]: () => divided('÷', from(1, 9) * tenOrHundred(), from(1, 9)),
  [MATH_TYPE.JIAJIAN_XIAOSHU]: (math) => {
    // Counts in hundredths, so 350 and 125 become 3.5 - 1.25 = 2.25. A difference starts at 102
    // because the smallest number taken away is 101.
    const a = math === '-' ? from(102, 999) : from(101, 999);
    return added(math, a, math === '-' ? from(101, a - 1) : from(101, 999), 100);
  },
  [MATH_TYPE.CHENG_XIAOSHU]: (math) => {
    const [num_1, tenths] = [from(10, 99), from(1, 9)];
    // Multiplies integers and divides once: 23 and 4 give 92 / 10 = 9.2. Multiplying by 0.4
    // directly could miss the typed value by a rounding error.
    return { num_1, num_2: tenths / 10, math, answer: (num_1 * tenths) / 10 };
  },
  [MATH_TYPE.CHU_XIAOSHU]: (math) => {
    // The product is the dividend, and this keeps it at two digits: 3 and 4 give 12 ÷ 0.3 = 40.
    const [d, q] = until(
      () => [from(1, 9), from(1, 9)],
      ([a, b]) => a * b >= 10,
    );
    return { num_1: d * q, num_2: d / 10, math, answer: 10 * q };
  },
  [MATH_TYPE.DAO_SHU]: (math, M) => {
    const num = from(2, M);
    return { num_1: num, num_2: num, math };
  },
  [MATH_TYPE.BAIFENSHU_XIAOSHU]: (math, M) => {
    const num_1 = from(1, M);
    return { num_1, math, answer: num_1 / 100 };
  },
  [MATH_TYPE.BAIFENSHU_X]: (math) => {
    // Both are multiples of ten, so the answer is whole: 70 and 30 give 2100 / 100 = 21.
    const [num_1, num_2] = [10 * from(1, 10), 10 * from(1, 9)];
    return { num_1, num_2, math, answer: (num_1 * num_2) / 100 };
  },
};

/** Kinds that add or take away, by a draw from the type's symbols. */
const drawsSign: readonly MATH_TYPE[] = [MATH_TYPE.JIA_JIAN, MATH_TYPE.JIA_JIAN_23, MATH_TYPE.JIAJIAN_XIAOSHU];

/** A question of one of the type's kinds. */
export function createQuestion({ id, math_type, max_num, math }: QuestionType): Question {
  const kind = math_type.length > 1 ? oneOf(math_type) : math_type[0];
  const symbol = drawsSign.includes(kind) ? oneOf(math) : math[0];
  // The maker's parts come last and replace the defaults. An operand that a kind does not use
  // keeps -1, such as num_3 in a sum.
  return { id, num_1: -1, num_2: -1, num_3: -1, math: '', answer: 0, ...makers[kind]?.(symbol, max_num) };
}
