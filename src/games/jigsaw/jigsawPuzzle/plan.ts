/*
 * Lays out the levels as a run of chapters with one idea each, and holds data only. The maker
 * unrolls the chapters in order and reads each level's pieces, help, cuts, twists and strays from
 * its chapter and its step in it. The chapters add up to 190 levels. Since a level's place in the
 * whole run decides its thing and its seeds, a longer or shorter chapter shifts every level behind
 * it.
 */
import type { Twist } from '../common/makers/changes';
import type { Help } from './art';
import type { Cut, Edge } from './cuts';
import type { JigsawPuzzleLevel } from './level';

/** A run of levels with one idea. Its first level has the fewest pieces and the first twist only, its last has all. */
export interface Chapter {
  /**
   * Stored with each level; the scene is built without it.
   */
  idea: string;
  /**
   * A chapter of one level stays at step 0. Within the first 90 levels it then gets the least
   * number of pieces and the first twist, and further twists would go unused.
   */
  levels: number;
  /**
   * Levels in between get counts on a straight line, rounded: 9 to 12 over four levels is 9, 10,
   * 11, 12. Outlines may end up a little off, as the maker loosens the count after failed
   * attempts.
   */
  pieces: readonly [least: number, most: number];
  /**
   * For cells, only picture turns on the board's ghost.
   */
  help: Help;
  /**
   * Left out it means outlines, and cuts must then be given, since pattern and edge come from
   * nowhere else.
   */
  rules?: JigsawPuzzleLevel['rules'];
  /** Taken in turn. */
  cuts?: readonly (readonly [Cut['pattern'], Edge])[];
  /**
   * Levels take a growing part from the front, so the order says which twist comes first. Numbers
   * are the degrees of one turn. A piece takes one twist at most, and split takes two pieces: the
   * nine twists of the last chapter, two of them splits, need 11 pieces, and its last level has
   * 13.
   */
  twists?: readonly Twist[];
  /**
   * The same for each level of the chapter, and used only where an outline is cut. Strays come
   * from the things of 7 and 19 levels before, so one needs at least level 8 and two need level
   * 20.
   */
  strays?: number;
  /** Its first level shows the gesture. */
  guide?: boolean;
}

/**
 * A chapter of three levels meets each of these cuts once; a fourth level would start over with
 * the grid.
 */
const knobs = [
  ['grid', 'knob'],
  ['cake', 'knob'],
  ['bricks', 'knob'],
] as const;
/**
 * The grid keeps its knobs here, so only cake and bricks are wavy.
 */
const waves = [
  ['cake', 'wave'],
  ['grid', 'knob'],
  ['bricks', 'wave'],
] as const;
/**
 * The bricks in the middle have the plan's only straight edges; some chapters pick that entry by
 * its index.
 */
const shards = [
  ['grid', 'zigzag'],
  ['bricks', 'straight'],
  ['cake', 'zigzag'],
] as const;
/**
 * One pattern with three edges, so levels that go through these differ in their seams and not in
 * the pattern.
 */
const flowers = [
  ['flower', 'knob'],
  ['flower', 'wave'],
  ['flower', 'zigzag'],
] as const;
/**
 * Mixes all four patterns used above and never has the same one twice running, even where the
 * seventh gives way to the first again. In a chapter of 9 levels the last two repeat the first two
 * cuts.
 */
const any = [knobs[0], flowers[1], shards[0], knobs[2], waves[0], flowers[0], shards[1]];

// biome-ignore format: one chapter to a line
export const chapters: readonly Chapter[] = [
  { idea: 'drag a piece onto its picture', levels: 1, pieces: [4, 4], help: 'picture', cuts: [knobs[0]], guide: true },
  { idea: 'a double tap turns', levels: 2, pieces: [4, 5], help: 'picture', cuts: [knobs[1], knobs[0]], twists: [90, 180], guide: true },
  { idea: 'a double tap mirrors', levels: 1, pieces: [4, 4], help: 'picture', cuts: [shards[0]], twists: ['flipX'], guide: true },
  { idea: 'only the seams tell the places', levels: 1, pieces: [5, 5], help: 'seams', cuts: [waves[0]] },
  { idea: 'pieces of cells', levels: 1, pieces: [5, 5], help: 'picture', rules: 'mosaic', guide: true },
  { idea: 'a double tap splits', levels: 1, pieces: [5, 5], help: 'picture', cuts: [knobs[2]], twists: ['split'], guide: true },
  { idea: 'the shadow alone', levels: 1, pieces: [5, 5], help: 'shadow', cuts: [knobs[0]] },
  { idea: 'a piece of another thing', levels: 1, pieces: [5, 5], help: 'seams', cuts: [shards[1]], strays: 1 },
  { idea: 'upside down in the mirror', levels: 1, pieces: [6, 6], help: 'picture', cuts: [flowers[0]], twists: ['flipY'], guide: true },
  { idea: 'cells that turn', levels: 1, pieces: [5, 5], help: 'picture', rules: 'mosaic', twists: [90], guide: true },
  { idea: 'thirds of a turn', levels: 1, pieces: [6, 6], help: 'seams', cuts: [waves[0]], twists: [120], guide: true },
  { idea: 'turned pieces and their seams', levels: 3, pieces: [5, 6], help: 'seams', cuts: waves, twists: [90, 180] },
  { idea: 'more pieces of cells', levels: 2, pieces: [6, 7], help: 'picture', rules: 'mosaic' },
  { idea: 'mirrored pieces and their seams', levels: 3, pieces: [5, 6], help: 'seams', cuts: shards, twists: ['flipX', 'flipX', 90] },
  { idea: 'split, then turn', levels: 3, pieces: [6, 7], help: 'seams', cuts: knobs, twists: ['split', 90] },
  { idea: 'a stray among turned pieces', levels: 2, pieces: [6, 7], help: 'seams', cuts: waves, strays: 1, twists: [90, 90] },
  { idea: 'two ways to mirror', levels: 3, pieces: [6, 7], help: 'seams', cuts: flowers, twists: ['flipY', 'flipX', 'flipY'] },
  { idea: 'turned pieces in the shadow', levels: 4, pieces: [5, 7], help: 'shadow', cuts: any, twists: [180, 90] },
  { idea: 'cells that turn, and some more', levels: 3, pieces: [5, 7], help: 'picture', rules: 'mosaic', twists: [90, 90, 180] },
  { idea: 'split in the shadow', levels: 3, pieces: [6, 7], help: 'shadow', cuts: [knobs[2], shards[1], knobs[0]], twists: ['split', 'flipX'] },
  { idea: 'cells in the mirror', levels: 4, pieces: [6, 7], help: 'picture', rules: 'mosaic', twists: ['flipX', 90, 'flipY'], guide: true },
  { idea: 'thirds of a turn', levels: 7, pieces: [6, 8], help: 'seams', cuts: [knobs[1], waves[0], shards[2]], twists: [120, 120, 120] },
  { idea: 'turning and mirroring in the shadow', levels: 9, pieces: [6, 8], help: 'shadow', cuts: any, twists: ['flipX', 90, 'flipY', 90] },
  { idea: 'cells that split', levels: 5, pieces: [6, 7], help: 'picture', rules: 'cells', twists: ['split', 90], guide: true },
  { idea: 'a piece of another thing', levels: 2, pieces: [6, 7], help: 'seams', cuts: knobs, strays: 1 },
  { idea: 'a stray among turned pieces', levels: 1, pieces: [7, 7], help: 'seams', cuts: waves, strays: 1, twists: [90] },
  { idea: 'many small pieces', levels: 4, pieces: [9, 12], help: 'shadow', cuts: [knobs[0], knobs[2]] },
  { idea: 'cells without the picture', levels: 4, pieces: [5, 7], help: 'shadow', rules: 'mosaic' },
  { idea: 'a stray in the shadow', levels: 1, pieces: [8, 8], help: 'shadow', cuts: flowers, strays: 1, twists: ['flipX'] },
  { idea: 'two strays', levels: 1, pieces: [8, 8], help: 'shadow', cuts: knobs, strays: 2 },
  { idea: 'a stray and a pair', levels: 1, pieces: [8, 8], help: 'shadow', cuts: shards, strays: 1, twists: ['split'] },
  { idea: 'two strays', levels: 1, pieces: [9, 9], help: 'shadow', cuts: waves, strays: 2 },
  { idea: 'several pairs to split', levels: 9, pieces: [7, 9], help: 'shadow', cuts: any, twists: ['split', 'split', 90, 'flipX'] },
  { idea: 'mirrored cells', levels: 7, pieces: [6, 8], help: 'shadow', rules: 'mosaic', twists: ['flipX', 'flipY', 'flipX'] },
  { idea: 'sixths of a turn', levels: 10, pieces: [7, 9], help: 'seams', cuts: flowers, twists: [60, 60, 120, 60, 'flipX'] },
  { idea: 'all pieces mirrored', levels: 9, pieces: [7, 9], help: 'shadow', cuts: any, twists: ['flipX', 'flipY', 'flipX', 'flipY', 'flipX', 'flipY', 'flipX', 'flipY'] },
  { idea: 'cells that turn and split, without the picture', levels: 6, pieces: [7, 8], help: 'shadow', rules: 'cells', twists: [90, 'split', 90, 180] },
  { idea: 'strays among changed pieces', levels: 11, pieces: [8, 10], help: 'shadow', cuts: any, strays: 1, twists: [90, 'flipX', 180, 'split', 'flipY'] },
  { idea: 'eighths of a turn', levels: 10, pieces: [8, 10], help: 'seams', cuts: shards, twists: [45, 45, 90, 45, 'flipY', 45] },
  { idea: 'cells with every change', levels: 8, pieces: [7, 9], help: 'shadow', rules: 'mosaic', twists: [90, 'flipX', 'split', 90, 'flipY', 90] },
  { idea: 'all pieces turned', levels: 11, pieces: [9, 11], help: 'shadow', cuts: any, twists: [90, 120, 90, 180, 90, 120, 90, 90, 180] },
  { idea: 'odd angles and strays', levels: 11, pieces: [9, 11], help: 'shadow', cuts: any, strays: 2, twists: [60, 45, 'flipX', 120, 'split', 60, 'flipY'] },
  { idea: 'the smallest cell pieces', levels: 5, pieces: [9, 10], help: 'shadow', rules: 'mosaic', twists: [90, 90, 'flipX', 'split', 90, 'flipY', 90] },
  { idea: 'everything at once', levels: 15, pieces: [11, 13], help: 'shadow', cuts: any, strays: 1, twists: [90, 'flipX', 'split', 60, 'flipY', 120, 'split', 45, 90] },
];
