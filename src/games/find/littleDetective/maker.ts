/*
 * Holds a scripted play for each scene and makes the level records from them. The place in the
 * list gives the number, from 48001 for safe to 48010 for arcade, so a row put in between
 * renumbers those after it.
 */
import type { DetectiveLevel } from './level';

/** The scenes are made by hand; a number among the moves is a wait. The first scene is in no list. */
const cases: [scene: DetectiveLevel['scene'], idea: string, moves: string][] = [
  ['safe', 'the question is the key', 'tap hiabao,tap ljt,1.2,tap zt,drag wh box'],
  ['birthday', 'a week later', 'tap rili,2,tap phone,2,type 1104'],
  ['washroom', 'sweat washes', 'tap zj,0.5,tap zj,2,drag hz xsfBox,2,type 3927'],
  ['study', 'a touch screen', 'twice shujia,0.6,tap book,2,tap nz,2,up xianshiqi1'],
  ['bank', 'letters hide digits', 'tap gaoshi,2,twice wenjianbao,0.5,tap wenjian,2,up atm,type 8316'],
  ['fridge', 'lure the cat', 'tap zhituan2,2,drag touchYu fanpen,tap zhituan1,2,type 5209'],
  ['porch', 'a chain of three', 'drag gutou shou,tap shuzi,0.5,drag yaoshi suo'],
  ['treasure', 'count in order', 'drag zhang she,0.6,tap zhituan,2,drag yanjing map,2,type 7946'],
  ['bomb', 'cut, do not type', 'tap zhitiao,2,tap shadai,0.4,tap shadai,0.4,tap shadai,drag jiandao zhadan'],
  ['arcade', 'pay first', 'tap gaizi,drag yingbi yingbingBox,type 4608'],
];

/**
 * '0.4' becomes a wait of 0.4 s, while 'tap zj' and 'type 3927' are NaN as numbers and stay words.
 * A '0' would stay a word too, since 0 is falsy.
 */
export const movesOf = (moves: string) =>
  moves.split(',').map((move) => (Number(move) ? { wait: Number(move) } : move));

export const make = () =>
  Object.fromEntries(cases.map(([scene, idea, moves], i) => [48001 + i, { scene, idea, solution: movesOf(moves) }]));
