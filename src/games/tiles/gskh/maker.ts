/*
 * Lists the stages in playing order and turns them into numbered level data. Groups and kinds
 * together set the difficulty: the third stage has six "#" and two waiting, so eight groups for 3
 * + 3 + 2 = 8 kinds, one kong of each.
 */
import type { KongLevel } from './level';

/** Tiles are dealt in play; a stage only says how many, of how many kinds, and into which cabinets. */
const stages: (KongLevel & { idea: string })[] = [
  { idea: 'four alike make a kong', rows: ['###', '.#.'], waiting: 0, kinds: [1, 2, 1], seconds: 180, arch: 0 },
  {
    idea: 'a kong brings the waiting tiles',
    rows: ['#####', '.#v#.'],
    waiting: 4,
    kinds: [2, 2, 2],
    seconds: 300,
    arch: 30,
  },
  {
    idea: 'every kong is of another kind',
    rows: ['####', '.##.'],
    waiting: 2,
    kinds: [3, 3, 2],
    seconds: 240,
    arch: 40,
  },
  { idea: 'a long queue', rows: ['v####v', '.####.'], waiting: 8, kinds: [3, 3, 2], seconds: 360, arch: 30 },
  { idea: 'one free cabinet', rows: ['##.##', '#v#'], waiting: 2, kinds: [2, 1, 1], seconds: 240, arch: 50 },
  { idea: 'many kinds', rows: ['######', '.##v#.'], waiting: 11, kinds: [4, 3, 3], seconds: 450, arch: 30 },
  {
    idea: 'one free cabinet, more kinds',
    rows: ['##.##', 'v###v'],
    waiting: 3,
    kinds: [2, 2, 1],
    seconds: 270,
    arch: 40,
  },
  {
    idea: 'the longest queue, the most kinds',
    rows: ['.####.', '##v###'],
    waiting: 13,
    kinds: [4, 4, 3],
    seconds: 480,
    arch: 30,
  },
];

/**
 * The number is the place in the list plus one, so inserting a stage renumbers those after it.
 * Each stage leaves its solution to the bot.
 */
export const make = () => Object.fromEntries(stages.map((level, i) => [i + 1, { ...level, solution: [{ bot: 15 }] }]));
