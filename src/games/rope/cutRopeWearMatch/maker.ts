/*
 * Builds the data of the five levels from hand-written drafts and proves that each can be won.
 * `boardOf` turns rough places into ropes of whole links and lets the garments settle on them.
 * `makeLevel` then plays the draft's cuts on that board and throws if they don't win steadily. The
 * strokes aimed during these trials are kept, because the first level shows one of them as its
 * guide.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import type { Tie } from '../common/ropes/RopeDef';
import { settle } from '../common/ropes/settle';
import { railY } from './art';
import { ropeWords, type WearLevel, wearLevel } from './level';

/** A rope comes from another garment, or from the rail at `[x]`. */
type Rope = readonly [from: number | readonly [x: number], to: number];
/**
 * `landings` can be lower than the number of cuts, as a garment on two ropes takes two cuts to
 * fall. The fourth draft has five cuts but 3 landings: ropes 2 and 3 free `shang_2`, 4 and 5 free
 * `tou_8`, and 0 frees `xia_1`.
 */
type Draft = Omit<WearLevel, 'ties'> & { idea: string; ropes: readonly Rope[] };

/**
 * The length of one link, in the same units as the places.
 */
const link = 25;

// biome-ignore format: a board reads best with its garments and its ropes in rows
const drafts: readonly Draft[] = [
  {
    idea: 'cut down what the board shows',
    garments: [['shang_1', -225, 190], ['xia_7', -75, 20], ['shang_5', 75, 190], ['xia_2', 225, 20]],
    ropes: [[[-225], 0], [[-75], 1], [[75], 2], [[225], 3]],
    answer: ['shang_1', 'xia_2'], cuts: [0, 3], landings: 2, time: 30,
  },
  {
    idea: 'the wrong one first, the right one over it',
    garments: [['shang_5', -210, 220], ['xia_1', -210, -10], ['xia_4', 0, 220], ['shang_8', 0, -10], ['tou_7', 210, 220], ['tou_2', 210, -10]],
    ropes: [[[-210], 0], [0, 1], [[0], 2], [2, 3], [[210], 4], [4, 5]],
    answer: ['shang_5', 'xia_4', 'tou_2'], cuts: [1, 3, 5, 0, 2], landings: 5, time: 45,
  },
  {
    idea: 'one wrong garment hangs on two right ones',
    garments: [['tou_5', -240, 215], ['jiao_1', 0, 215], ['shang_9', 240, 215], ['shang_4', -125, -15], ['jiao_4', 125, -15]],
    ropes: [[[-300], 0], [[0], 1], [[300], 2], [0, 3], [1, 3], [1, 4], [2, 4]],
    answer: ['tou_5', 'jiao_1', 'shang_4'], cuts: [6, 5, 3, 4, 0, 1], landings: 4, time: 45,
  },
  {
    idea: 'the right one must wait on its second rope',
    garments: [['xia_1', -150, 215], ['shang_7', 150, 215], ['shang_2', -235, -15], ['tou_8', 0, -15], ['xia_3', 235, -15]],
    ropes: [[[-150], 0], [[150], 1], [0, 2], [[-310], 2], [0, 3], [1, 3], [1, 4], [[310], 4]],
    answer: ['xia_1', 'shang_2', 'tou_8'], cuts: [2, 3, 4, 5, 0], landings: 3, time: 45,
  },
  {
    idea: 'a whole outfit, in a chain of changes',
    garments: [['shang_6', -240, 235], ['jiao_2', 0, 235], ['tou_12', 240, 235], ['xia_9', -255, -10], ['shang_4', -85, 20], ['tou_11', 85, 20], ['xia_8', 255, -10]],
    ropes: [[[-290], 0], [[0], 1], [[290], 2], [0, 3], [0, 4], [1, 4], [1, 5], [2, 5], [2, 6]],
    answer: ['shang_6', 'jiao_2', 'tou_11', 'xia_8'], cuts: [3, 8, 4, 5, 7, 6, 0, 1], landings: 6, time: 60,
  },
];

function boardOf({ garments, ropes, answer, cuts, landings, time }: Draft): WearLevel {
  const spots = garments.map(([, x, y]) => ({ x, y }));
  const ties = ropes.map(([from, to]): Tie => {
    const upper = typeof from === 'number' ? spots[from] : { x: from[0], y: railY };
    // Links are whole, so the rope may differ a little from the drawn distance. From the rail at
    // 395 down to 190 it is 205 / 25 = 8.2, which gives 8 links and a length of 200.
    const links = Math.round(Math.hypot(upper.x - spots[to].x, upper.y - spots[to].y) / link);
    return [typeof from === 'number' ? from : [upper.x, upper.y], to, links, link];
  });
  // The drafted places don't quite fit the rounded ropes. Starting from the settled ones keeps the
  // garments from jerking when the level begins.
  const rest = settle(spots, ties);
  return {
    garments: garments.map(([name], i) => [name, Math.round(rest[i].x), Math.round(rest[i].y)]),
    ties,
    answer,
    cuts,
    landings,
    time,
  };
}

function makeLevel(draft: Draft, number: number) {
  const board = boardOf(draft);
  // Every cut waits 1.8 seconds first, which gives the garments time to move between cuts. Cuts 0
  // and 3 become a wait, "0", a wait and "3".
  const solution = draft.cuts.flatMap((rope): Move[] => [{ wait: 1.8 }, `${rope}`]);
  const cuts: Solution[] = [];
  const trial = {
    kind: GameTypeDef.CutRopeWearMatch,
    folder: 'cutRopeWearMatch',
    // A function, so that a trial can build a fresh level with all its ropes whole.
    level: () => wearLevel(board, number),
    // `push` returns the new length, so this stores the stroke and hands back that same one.
    words: (rope: string) => cuts[cuts.push(ropeWords(rope)) - 1],
    solution,
    seconds: 6,
  };
  if (!isSteady(trial)) throw new Error(`Level ${number} is not won by its cuts.`);
  // `cuts` is filled while the trials run, so this has to come after `isSteady`. The first entry
  // is the first cut of the first trial, and its move is taken to be a drag.
  const guide = number === 1 ? (cuts[0][0] as { drag: readonly Spot[] }).drag : undefined;
  return { idea: draft.idea, ...board, guide, solution };
}

/**
 * The ids start at 59001 and the level numbers at 1. The order of the drafts decides both, so
 * moving a draft gives it another id and another room.
 */
export const make = () => Object.fromEntries(drafts.map((draft, i) => [59001 + i, makeLevel(draft, i + 1)]));
