/*
 * Generates the configs of the ten stages from five hand-laid patterns. Each pattern yields two
 * stages: the pattern itself, with every band fixed here, and a heap for which only the number of
 * bands and the possible places are given. The logic deals the heap when the stage loads.
 */
import { seeded } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { type Band, lookCount, type PaPaQuanConfigCom } from './things';

type Place = [x: number, y: number, isTurned: boolean];
const upright = (y: number, ...xs: number[]) => xs.map((x): Place => [x, y, false]);
const across = (x: number, ...ys: number[]) => ys.map((y): Place => [x, y, true]);
/**
 * Calls make with 1 and -1. Where x and y both carry the factor, the second half is the first
 * turned about the centre: (260, -280) gives (-260, 280).
 */
const both = (make: (side: number) => Place[]) => [...make(1), ...make(-1)];
/**
 * Two upright and two lying bands, each 140 from the centre (x, y).
 */
const frame = (x: number, y: number): Place[] => [...upright(y, x - 140, x + 140), ...across(x, y - 140, y + 140)];

/** Each level has a laid pattern, and then a heap of so many bands. */
const levels: [idea: string, pattern: Place[], seconds: number, heap: number, heapSeconds: number][] = [
  [
    'the top band goes first',
    both((s) => [...upright(260 * s, -280 * s, -20 * s), ...across(-150 * s, 260 * s)]),
    30,
    16,
    45,
  ],
  [
    'two woven mats',
    both((s) => [
      ...upright(290 * s, 40 * s, 160 * s, 280 * s),
      ...across(160 * s, 170 * s, 290 * s, 410 * s),
      ...upright(40 * s, 0),
      ...across(-100 * s, 110 * s),
    ]),
    45,
    24,
    60,
  ],
  [
    'frames in frames',
    [...frame(-170, 330), ...frame(170, -330), ...frame(0, 0), ...frame(110, 235), ...frame(-110, -235)],
    50,
    32,
    75,
  ],
  [
    'stairs that cross',
    [-3, -2, -1, 0, 1, 2, 3].flatMap((i) => [
      ...upright(105 * i, ...new Set([100 * i, -100 * i])),
      ...across(55 * i, 140 * i),
    ]),
    50,
    40,
    90,
  ],
  [
    'four mats, joined',
    [
      ...both((s) =>
        both((t) => [...upright(290 * s, 110 * t, 220 * t, 330 * t), ...across(205 * t, 180 * s, 290 * s, 400 * s)]),
      ),
      ...upright(0, -165, 0, 165),
      ...across(0, -345, 0, 345),
    ],
    65,
    48,
    100,
  ],
];

/**
 * Evenly spaced values centred on 0: steps(7, 68) runs from -204 to 204, and steps(11, 72) from
 * -360 to 360.
 */
const steps = (count: number, step: number) => Array.from({ length: count }, (_, i) => (i - (count - 1) / 2) * step);
const places = { posXArr: steps(7, 68), posYArr: steps(11, 72) };

export function make(): Record<number, PaPaQuanConfigCom> {
  const solution = [{ bot: 20 }];
  return Object.fromEntries(
    levels.flatMap(([idea, pattern, seconds, quanTotalNum, heapSeconds], i) => {
      // The order is the pile from the bottom up. The first pattern keeps the order in which it is
      // written; the others are mixed with a fixed seed, so each run of the maker gives the same
      // piles.
      const piled = i ? new Dice(seeded(155 + i)).mix(pattern) : pattern;
      // As 3 and 10 share no factor, ten bands in a row get ten different looks: for i = 1 they
      // begin 1, 4, 7, 0.
      const bands = piled.map((place, n): Band => [...place, (3 * n + i) % lookCount]);
      const heap = {
        isRandomLevel: true,
        quanTotalNum,
        bands: [],
        seconds: heapSeconds,
        idea: `a heap of ${quanTotalNum}`,
      };
      // Pattern i fills stages 2i + 1 and 2i + 2, so the last one, i = 4, fills 9 and 10.
      return [
        // No luck deals a laid pattern: every run is the same.
        [
          2 * i + 1,
          { isRandomLevel: false, quanTotalNum: bands.length, ...places, bands, seconds, idea, solution: [{ bot: 1 }] },
        ],
        [2 * i + 2, { ...heap, ...places, solution }],
      ];
    }),
  );
}
