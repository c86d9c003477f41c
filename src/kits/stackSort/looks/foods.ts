/*
 * Draws foods as markup inside one shared box, 100 wide and 88 high with (0, 0) in its middle, and
 * gathers them in one list. Each food hands `food` a function that joins its shapes in painting
 * order, so a later shape covers an earlier one. Most begin with a dark shape a few units lower,
 * whose uncovered edge reads as thickness, and many end with a white streak at the upper left.
 * Moving a line within such a list therefore changes what is hidden.
 */
import { ink, type Tones, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  oval,
  rect,
  star,
} from '../../../art/drawing/shapes';
import type { Picture } from '../../../engine';

/** Food for a grill, cut so that it lies close on a stick. */
const food = (name: string, inner: () => string): Picture => drawing(`grill ${name}`, [-50, -44, 100, 88], inner, 6);

const shine = (d: string, width = 7) => line(d, white, width, faded(0.75));
const char = (d: string, colour: string) => line(d, colour, 6, faded(0.55));

/**
 * The leaves are a star squeezed to 0.62 of its height. The scale acts before the shift, so -16
 * and -19 are full units and the darker star shows 3 units below the lighter one.
 */
const tomato = /*#__PURE__*/ food('tomato', () => {
  const red: Tones = { hi: '#FF8C74', base: '#F23B3B', lip: '#B3182C', deep: '#760F1D' };
  return [
    light(red),
    oval(0, 4, 46, 38, red.lip),
    oval(0, 0, 46, 37, lit(red)),
    area(star(5, 25, 8), tone.leaf.lip, 'transform="translate(0 -16) scale(1 .62)"'),
    area(star(5, 23, 8), tone.leaf.base, 'transform="translate(0 -19) scale(1 .62)"'),
    shine('M-34-2Q-34-15-24-22'),
  ].join('');
});

const corn = /*#__PURE__*/ food('corn', () => {
  const gold: Tones = { hi: '#FFE873', base: '#FFC21A', lip: '#DB8A08', deep: '#8A4300' };
  let kernels = '';
  // Kernels are 14.5 by 19 at steps of 16.4 and 21, which leaves gaps of about 2. The last column
  // starts at -40 + 16.4 * 4 = 25.6 and ends at 40.1, just within the clip's right edge at 45.
  // Equal parity of row and column picks the lighter colour, as on a chessboard.
  for (let row = 0; row < 3; row++)
    for (let i = 0; i < 5; i++)
      kernels += rect(-40 + 16.4 * i, -32 + 21 * row, 14.5, 19, 7, i % 2 === row % 2 ? gold.hi : '#FFD84A');
  return [
    rect(-47, -34, 94, 74, 24, gold.lip),
    rect(-47, -38, 94, 71, 24, gold.base),
    clipped('corn', rect(-45, -36, 90, 67, 22, white), kernels),
    char('M-30 20L-16 8M14 22L28 10', '#B45F06'),
    shine('M-38-14Q-37-26-25-29', 6),
  ].join('');
});

const pepper = /*#__PURE__*/ food('pepper', () => {
  const green: Tones = { hi: '#8FE36B', base: '#3DB549', lip: '#197A36', deep: '#07522F' };
  // One closed outline serves both the rim, 6 units lower, and the lit body, so a change of shape
  // keeps the two in step.
  const body = 'M-44-16Q-42-38-20-36Q0-28 20-36Q42-38 44-16Q48 26 28 34Q0 40-28 34Q-48 26-44-16z';
  return [
    light(green),
    area(body, green.lip, 'transform="translate(0 6)"'),
    area(body, lit(green)),
    line('M-15-30Q-24 0-13 32M15-30Q24 0 13 32', green.lip, 5, faded(0.6)),
    char('M-8 10L6 2', '#0E5A26'),
    shine('M-35-8Q-35-23-24-26'),
  ].join('');
});

const shrimp = /*#__PURE__*/ food('shrimp', () => {
  // This is the middle line of the body, not its outline: a stroke 32 wide gives it its bulk. The
  // tail is painted first so that the body covers its root.
  const curl = 'M27-16Q6-30-16-17Q-33 0-18 15Q-2 26 16 16';
  const tail = 'M12 8Q26-2 45 4Q38 14 46 26Q28 34 12 24z';
  return [
    area(tail, '#B9301A', 'transform="translate(0 4)"'),
    area(tail, '#E9482A'),
    line('M24 12L38 9M24 18L38 24', '#FF9A78', 4),
    at(0, 5, line(curl, '#D24A24', 32)),
    line(curl, '#FF8A55', 32),
    at(-1, -5, line('M22-17Q6-26-12-16Q-25-4-18 8', '#FFC7A2', 9)),
    line('M10-35L7-12M-14-32L-6-10M-34-12L-13-3M-31 16L-12 7M-8 34L-4 11', '#E9612F', 5),
    disc(30, -18, 5, ink),
    disc(28.4, -19.8, 1.8, white),
  ].join('');
});

const mushroom = /*#__PURE__*/ food('mushroom', () => {
  // The cap reaches down to y 24 and is painted after the stem, whose top at y 8 it hides.
  const cap = 'M-46 14Q-50-36 0-38Q50-36 46 14Q40 24 0 24T-46 14z';
  return [
    rect(-21, 10, 42, 31, 13, '#D9B78C'),
    rect(-21, 8, 36, 29, 13, '#FFEBCB'),
    area(cap, '#6B3A1E', 'transform="translate(0 4)"'),
    area(cap, '#A9683C'),
    area('M-40-6Q-34-32 0-34Q24-34 34-18Q10-30-10-24T-40-6z', '#C98B5C'),
    line('M-15-20L15 4M15-20L-15 4', '#FFE6C2', 9),
    shine('M-36-4Q-33-18-22-24', 5),
  ].join('');
});

const fishCake = /*#__PURE__*/ food('fish cake', () => {
  // Twelve points, 30 degrees apart, on an ellipse 0.84 times as high as it is wide. With r = 37
  // the point for i = 3 is (0, 31.08).
  const scallop = (r: number) =>
    Array.from({ length: 12 }, (_, i) => [r * Math.cos((i * Math.PI) / 6), 0.84 * r * Math.sin((i * Math.PI) / 6)]);
  // An oval with a disc on each of those points makes the wavy edge: 37 + 9.5 = 46.5 units to
  // either side. The darker cake lies 6 units below the pale one.
  const cake = (y: number, fill: string) =>
    oval(0, y, 40, 33, fill) +
    scallop(37)
      .map(([x, dy]) => disc(x, y + dy, 9.5, fill))
      .join('');
  return [
    cake(4, '#D8BFCB'),
    cake(-2, '#FFFAF5'),
    line('M2-2Q10-8 12 2Q10 14-4 13Q-21 9-20-6Q-15-23 6-22Q27-18 27 0', '#FF6FA5', 9),
  ].join('');
});

/**
 * The rings are filled ovals, not strokes, so they must go from the largest to the smallest or the
 * inner ones vanish.
 */
const onion = /*#__PURE__*/ food('onion', () =>
  [
    oval(0, 4, 46, 37, '#6A2A86'),
    oval(0, -1, 46, 36, '#A653C6'),
    oval(0, -2, 38, 29, '#F6E3FB'),
    oval(0, -2, 30, 22, '#C98ADF'),
    oval(0, -2, 24, 17, '#FBF0FE'),
    oval(0, -2, 15, 10, '#C98ADF'),
    oval(0, -2, 9, 5, '#FBF0FE'),
    shine('M-40-8Q-37-20-25-27', 5),
  ].join(''),
);

/**
 * Each seed is turned 40 degrees further than the one before, so the fourth, at (-30, 2), lies at
 * 120 degrees and no two point the same way by plain repetition.
 */
const meat = /*#__PURE__*/ food('meat', () => {
  const brown: Tones = { hi: '#B96A3F', base: '#84401F', lip: '#4E2010', deep: '#2F1109' };
  return [
    light(brown),
    rect(-46, -32, 92, 73, 22, brown.lip),
    rect(-46, -37, 92, 70, 22, lit(brown)),
    line('M-30 18L-8-20M-2 24L20-14M24 24L34 6', '#4E2010', 7, faded(0.6)),
    ...[
      [-20, -18],
      [6, -22],
      [26, -20],
      [-30, 2],
      [10, 6],
      [-8, 18],
      [32, -4],
    ].map(([x, y], i) => at(x, y, oval(0, 0, 4.5, 2.6, '#FFE9B8'), 1, 40 * i)),
    shine('M-37-12Q-36-25-24-28'),
  ].join('');
});

/**
 * The pale lines repeat the dark cuts 4 units to the right, which makes them look like lit edges.
 */
const sausage = /*#__PURE__*/ food('sausage', () => {
  const pink: Tones = { hi: '#FFB199', base: '#F2735F', lip: '#B53B32', deep: '#760F37' };
  return [
    light(pink),
    rect(-49, -25, 98, 62, 31, pink.lip),
    rect(-49, -30, 98, 59, 30, lit(pink)),
    line('M-26 16L-12-16M-4 18L10-18M18 16L32-14', '#A8322B', 7),
    line('M-22 16L-8-16M0 18L14-18M22 16L36-14', '#FFD0BC', 4),
    shine('M-40-4Q-38-18-26-22', 6),
  ].join('');
});

const ball = /*#__PURE__*/ food('rice ball', () => {
  const matcha: Tones = { hi: '#DDF2A0', base: '#A5CF54', lip: '#6C9430', deep: '#3A5700' };
  return [
    light(matcha),
    disc(0, 4, 41, matcha.lip),
    disc(0, -1, 41, lit(matcha)),
    area('M-41-4A41 41 0 0 1 41-4Q34 6 28-2T14 2T0 0T-14 4T-28-2T-41-4z', '#FFF6DC'),
    ...[-20, 0, 18].map((x, i) => disc(x, -20 - 6 * (i % 2), 3.2, '#C9A65A')),
    shine('M-30-14Q-25-26-14-31', 6),
  ].join('');
});

/**
 * A picture is found here by its index, and this order is not that of the definitions above.
 * Moving an entry changes which food a given index shows.
 */
export const grillFoods: readonly Picture[] = [
  tomato,
  corn,
  pepper,
  meat,
  fishCake,
  onion,
  shrimp,
  mushroom,
  ball,
  sausage,
];
