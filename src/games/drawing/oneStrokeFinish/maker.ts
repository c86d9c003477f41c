/*
 * Turns hand-made drafts into finished level records and refuses those that are unwinnable, too
 * easy or not won on replay. For each draft it derives the edges from the facets, searches for
 * winning trails with a seeded random source and stores the first one as the solution. The board
 * is then built and replayed with the same `oneStrokeFinishLevel` and `words` that the game uses.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { type Link, linksOf, pairsOf } from '../../../kits/graphs/links';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady } from '../../../kits/makers/trial';
import { luckyTrails } from '../common/oneStroke/trails';
import { type Constellation, oneStrokeFinishLevel, words } from './level';

/** The edges are the outlines of the facets, and the `spars`. */
type Draft = Omit<Constellation, 'edges' | 'trail'> & { idea: string; spars?: Link[] };

// biome-ignore format: a table
const drafts: Draft[] = [
  {
    idea: 'begin where three lines meet', shape: 'house', night: 'camp', teaches: true,
    stars: [[-230, -380], [230, -380], [230, 100], [-230, 100], [0, 400]],
    facets: [['orange', 0, 1, 2, 3], ['berry', 3, 2, 4]],
  },
  {
    idea: 'finish one part before the only bridge', shape: 'boat', night: 'shore',
    stars: [[0, 430], [0, -40], [-250, -40], [-290, -220], [0, -220], [290, -220], [-170, -420], [170, -420], [260, -40]],
    facets: [['paper', 0, 1, 2], ['berry', 0, 1, 8], ['cocoa', 3, 4, 5, 7, 6]],
    spars: [[1, 4]],
  },
  {
    idea: 'loops that are easily left behind', shape: 'rocket', night: 'desert',
    stars: [[0, 440], [-130, 210], [130, 210], [-130, -40], [130, -40], [-130, -240], [130, -240], [-290, -360], [290, -360], [0, -440]],
    facets: [['berry', 0, 1, 2], ['paper', 1, 2, 3], ['sky', 2, 3, 4], ['paper', 3, 4, 6, 5], ['berry', 3, 7, 5], ['berry', 4, 8, 6], ['orange', 5, 9, 6]],
  },
  {
    idea: 'the busiest star is not the start', shape: 'fox', night: 'forest',
    stars: [[-270, 430], [270, 430], [-100, 230], [100, 230], [-290, 60], [290, 60], [0, -80], [-220, -240], [220, -240], [0, -420]],
    facets: [['cocoa', 0, 2, 4], ['cocoa', 1, 3, 5], ['sun', 2, 3, 6], ['orange', 2, 4, 6], ['orange', 3, 5, 6], ['orange', 4, 7, 6], ['orange', 5, 8, 6], ['paper', 6, 7, 9, 8]],
  },
  {
    idea: 'two wings, and an end that must be saved', shape: 'butterfly', night: 'garden',
    stars: [[0, 210], [0, 0], [0, -230], [-170, 430], [-295, 240], [-270, 10], [-290, -220], [-170, -420], [170, 430], [295, 240], [270, 10], [290, -220], [170, -420]],
    facets: [['pink', 0, 3, 4], ['grape', 0, 4, 1], ['pink', 4, 5, 1], ['teal', 1, 6, 7, 2], ['pink', 0, 8, 9], ['grape', 0, 9, 1], ['pink', 9, 10, 1], ['teal', 1, 11, 12, 2]],
  },
];

export function make() {
  // The position in `drafts` sets both the level number and the seed, so inserting a draft in the
  // middle renumbers and reseeds those after it. `spars` is split off here and does not reach the
  // record.
  const boards = drafts.map(({ spars = [], ...draft }, i) => {
    const outlines = draft.facets.flatMap(([, ...corners]) =>
      corners.map((corner, k): Link => [corner, corners[(k + 1) % corners.length]]),
    );
    // Neighbouring facets name their common side twice, but it has to be traced once. The house
    // has 4 + 3 links and, with 2-3 shared, 6 edges.
    const edges = pairsOf(linksOf(draft.stars.length, [...outlines, ...spars])).links;
    // A fixed seed makes a rerun find the same trails.
    const lucky = luckyTrails(edges, 1000, new Dice(seeded(i + 1)));
    // At least one try must win. Up to 200 wins in 1000 are accepted, and only a teaching level
    // may be easier than that.
    if (!lucky.length || (!draft.teaches && lucky.length > 200))
      throw new Error(`${lucky.length} of 1000 thoughtless tries win the ${draft.shape}.`);
    const board = { ...draft, edges, trail: lucky[0].places };
    // The whole trail is one move, such as "3 0 1 2 3 4 2", in the form that `words` reads.
    const solution = [board.trail.join(' ')];
    const level = () => oneStrokeFinishLevel(board);
    if (!isSteady({ kind: GameTypeDef.OneStrokeFinish, folder: 'oneStrokeFinish', level, solution, words }))
      throw new Error(`The ${draft.shape} is not won.`);
    // `luck` is the share of winning tries, so 150 of 1000 is stored as 0.15.
    return [55001 + i, { ...board, luck: lucky.length / 1000, solution }];
  });
  return Object.fromEntries(boards);
}
