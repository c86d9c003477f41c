/*
 * Holds the fixed tables of the arithmetic duel: the kinds of question, and which of them each
 * school grade meets. Two small builders turn compact rows into QuestionType and Grade objects.
 * The tables are joined by id alone, so an id used in a grade must exist among the question types.
 * Array position is no substitute: id 23 stands fourth, between 3 and 4.
 */
import { type Grade, MATH_TYPE, type QuestionType } from './KouSuan_Data';

/**
 * Splits the signs at single spaces, so '+ -' becomes ['+', '-'] and '>' becomes ['>']. The
 * trailing arguments are gathered into math_type, which lets a mixed kind such as 21 list several.
 */
const type = (id: number, name: string, math: string, max_num: number, ...math_type: MATH_TYPE[]): QuestionType => ({
  id,
  name,
  math_type,
  max_num,
  math: math.split(' '),
});

/** What can be asked, by id. Kinds that stand together share their sign. */
export const questionTypes: readonly QuestionType[] = [
  type(1, '10以内加减', '+ -', 10, MATH_TYPE.JIA_JIAN),
  type(2, '20以内加减', '+ -', 20, MATH_TYPE.JIA_JIAN),
  type(3, '20以内比大小', '>', 20, MATH_TYPE.DA_XIAO),
  type(23, '10以内比大小', '>', 10, MATH_TYPE.DA_XIAO),
  type(4, '100以内加减', '+ -', 100, MATH_TYPE.JIA_JIAN),
  type(5, '100以内比大小', '>', 100, MATH_TYPE.DA_XIAO),
  type(6, '表内乘法', 'x', 9, MATH_TYPE.CHENG),
  type(7, '表内除法', '÷', 9, MATH_TYPE.CHU),
  type(8, '有余数除法', '...', 9, MATH_TYPE.CHU_YUSHU),
  type(9, '两三位数加减', '+ -', 999, MATH_TYPE.JIA_JIAN_23),
  type(10, '乘整十整百', 'x', 9, MATH_TYPE.CHENG_1X23),
  type(11, '整百整千比大小', '>', 9, MATH_TYPE.DAXIAO_QIAN_BAI),
  type(12, '除数是一位数', '÷', 9, MATH_TYPE.CHU_32_1),
  type(13, '大数比大小', '>', 9, MATH_TYPE.DAXIAO_DAWEISHU),
  type(14, '整十整百相乘', 'x', 9, MATH_TYPE.CHEN_DUOWEI_10xN),
  type(15, '除以整十整百', '÷', 9, MATH_TYPE.CHU_DUOWEI_N_10),
  type(16, '小数加减', '+ -', 9, MATH_TYPE.JIAJIAN_XIAOSHU),
  type(17, '小数乘法', 'x', 9, MATH_TYPE.CHENG_XIAOSHU),
  type(18, '小数除法', '÷', 9, MATH_TYPE.CHU_XIAOSHU),
  type(19, '百分数化小数', '÷', 99, MATH_TYPE.BAIFENSHU_XIAOSHU),
  type(20, '一个数的百分之几', 'x', 99, MATH_TYPE.BAIFENSHU_X),
  type(21, '乘法大混战', 'x', 12, MATH_TYPE.CHENG, MATH_TYPE.CHEN_DUOWEI_10xN, MATH_TYPE.CHENG_XIAOSHU),
  type(22, '除法大混战', '÷', 12, MATH_TYPE.CHU, MATH_TYPE.CHU_DUOWEI_N_10, MATH_TYPE.CHU_XIAOSHU),
];

/** A grade's question types, each with the seconds that its opponents take for a question. */
const grade = (id: number, name: string, ...types: (readonly [id: number, low: number, high: number])[]): Grade => ({
  id,
  name,
  question_Type: types.map(([type, low, high]) => ({ id: type, ai_speed: [low, high] })),
});

/**
 * Each triple is id, low, high: [3, 2, 3.5] becomes { id: 3, ai_speed: [2, 3.5] }. The speed
 * belongs to the pairing, not to the type: 21 has 4.5 to 7.5 in grade five but 4 to 6 in grade
 * six.
 */
export const grades: readonly Grade[] = [
  grade(1, '一年级', [1, 2.5, 4.5], [23, 2, 3.5], [2, 3.5, 5.5], [3, 2, 3.5]),
  grade(2, '二年级', [4, 4, 6.5], [5, 2, 3.5], [6, 2.5, 4.5], [7, 2.5, 4.5]),
  grade(3, '三年级', [8, 4.5, 7.5], [9, 6, 9.5], [10, 3.5, 5.5], [11, 2, 3.5]),
  grade(4, '四年级', [12, 3.5, 5.5], [13, 2.5, 3.5], [14, 4, 6], [15, 3.5, 5.5]),
  grade(5, '五年级', [16, 6, 9.5], [17, 4.5, 7.5], [18, 4, 6.5], [21, 4.5, 7.5]),
  grade(6, '六年级', [19, 2.5, 4.5], [20, 4, 6.5], [21, 4, 6], [22, 3.5, 6]),
];
