/*
 * Turns a table of plans into finished boards, keyed by level id. make() hands each plan, with a
 * seeded Dice of its own, to one of two builders: boards of pairs try tangled routes until one
 * holds up, boards with a single path pick one from a list of drafts. Both play the board in a
 * trial before they return it with its solution and a word for its idea, and both throw when no
 * board passes. A level's number is its place in the table, so that place also decides its id, its
 * seed and its hints.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution } from '../../../kits/replay/solution';
import { allCells, spotOf } from '../common/joining/lattice';
import { crossingsOf, endsOf, stepsBetween, tangledRoutes, wayAlong } from '../common/joining/routes';
import { type GridBoard, gridSpot, type KingBoard, landOf, type PairsBoard, type Shore } from './boards';
import { type GridTwist, gridDrafts } from './gridDrafts';
import { kingLineLevel } from './level';

type Twist = PairsBoard['disguise'] | 'numbers' | 'bush' | 'bushes';
type PairsPlan = [shore: Shore, pairs: number, twist?: Twist];
type GridPlan = [rows: number, columns: number, stones: number, twist?: GridTwist];

/**
 * The first element tells the plans apart: a number of rows for a grid, the name of a shore for
 * pairs.
 */
const isGrid = (plan: PairsPlan | GridPlan): plan is GridPlan => typeof plan[0] === 'number';

/**
 * A row put in the middle shifts every later level to another id and seed. The formulas below
 * divide by 40 and 120 and so count on forty rows.
 */
const plans: (PairsPlan | GridPlan)[] = [
  ['cross', 2],
  ['bay', 2],
  ['cross', 3],
  ['plain', 3, 'egg'],
  ['waist', 3],
  ['cross', 3, 'bush'],
  [4, 3, 2],
  ['plain', 4],
  ['steps', 4, 'seedling'],
  [4, 4, 2],
  ['cross', 4, 'numbers'],
  ['bay', 4, 'numbers'],
  ['plain', 5, 'numbers'],
  ['waist', 4, 'numbers'],
  ['steps', 5, 'numbers'],
  [5, 4, 4],
  [5, 4, 3, 'dead ends'],
  [5, 4, 2],
  [6, 4, 5, 'ice'],
  [6, 5, 5],
  ['bend', 4],
  ['cross', 5, 'bush'],
  ['waist', 5],
  ['bay', 5, 'bushes'],
  ['plain', 6],
  [6, 5, 6, 'ice'],
  [7, 5, 5],
  ['steps', 6],
  [7, 5, 7, 'ice'],
  [7, 5, 4],
  ['waist', 6, 'bushes'],
  [7, 6, 7],
  [7, 6, 5],
  ['bay', 6, 'gift'],
  [8, 6, 9],
  [8, 6, 7],
  ['plain', 7],
  [8, 6, 6],
  [8, 6, 9, 'ice'],
  [8, 6, 5],
];
/** The main line introduces the game with this board: a hand shows the gesture there, too. */
const mainLineFirst = 57013;
/** The first bed. */
const firstGrid = plans.findIndex(isGrid) + 1;
/**
 * Neighbouring cells of a route differ by 1 along a row or by 6 between rows. Level 1 takes these
 * two routes as they are, without the search.
 */
const lesson = [
  [7, 8, 9, 10, 16, 22],
  [25, 31, 37, 38, 39, 40],
];
/** The kind that comes out of each. */
const disguised: Partial<Record<string, number>> = { egg: 4, seedling: 0, gift: 2 };
/**
 * Places in the flattened list of ends, two for each pair: 1 is the second end of the first pair,
 * 4 the first end of the third. A plan with 'bushes' therefore needs at least three pairs.
 */
const covers: Partial<Record<string, number[]>> = { bush: [1], bushes: [1, 4] };

/**
 * The level is a function, so the scene is built from the board when the trial calls for it.
 */
const trialOf = (board: KingBoard, solution: Solution) => ({
  kind: GameTypeDef.KingLine,
  folder: 'kingLine',
  level: () => kingLineLevel(board),
  solution,
  seconds: 1,
});

function pairsBoard(level: number, dice: Dice, [shore, count, twist]: PairsPlan) {
  const land = landOf(shore);
  const disguise = twist === 'egg' || twist === 'seedling' || twist === 'gift' ? twist : undefined;
  const covered = covers[twist ?? ''];
  // The last argument grows with the level, from 0.6675 at level 2 to 0.97375 at level 37.
  for (const routes of level === 1 ? [lesson] : tangledRoutes(dice, land, count, 0.65 + (0.35 * level) / 40)) {
    if (level > 1 && !crossingsOf(routes)) continue;
    const ends = routes.flatMap((route) => [route[0], route.at(-1)!]);
    const pairs = routes.map(endsOf);
    // A bush is put down on the nearest place where it hides no other point.
    const clear = (from: number) =>
      allCells.filter((cell) => !ends.includes(cell)).sort((a, b) => stepsBetween(a, from) - stepsBetween(b, from))[0];
    // Bushes are dragged off and disguises tapped before any line is drawn, so these moves lead
    // the solution.
    const first: Move[] = (covered ?? []).map((point) => ({ drag: [ends[point], clear(ends[point])].map(spotOf) }));
    // The egg stands at the first end of the first pair, the seedling and the gift at the second.
    if (disguise) first.push({ tap: pairs[0][disguise === 'egg' ? 0 : 1], times: 2 });
    const solution = [...first, ...routes.map((route) => ({ drag: wayAlong(route) }))];
    const [shortest] = routes.toSorted((a, b) => a.length - b.length);
    const [lead] = solution;
    // Shows the first move by hand. When that move is a tap, as on level 4, the drag starts and
    // ends on the same spot.
    const gesture = typeof lead === 'object' && 'drag' in lead ? lead.drag : [pairs[0][0], pairs[0][0]];
    const board: PairsBoard = {
      shore,
      pairs,
      firstKind: disguised[twist ?? ''] ?? (3 * (level - 1)) % 7,
      numbered: twist === 'numbers' || undefined,
      covered,
      disguise,
      guide: 57010 + level === mainLineFirst ? wayAlong(shortest) : [1, 4, 6].includes(level) ? gesture : undefined,
    };
    // A board that is won by dragging straight from end to end asks for no thought and is passed
    // over. The opening moves are played here too, so bushes and disguises alone do not save it.
    if (level > 1 && tryLevel(trialOf(board, [...first, ...pairs.map((drag) => ({ drag }))])).win) continue;
    const idea = disguise
      ? 'double tap'
      : covered
        ? 'bushes'
        : (twist ?? (shore === 'plain' || shore === 'cross' ? 'go round' : 'narrow shores'));
    if (isSteady(trialOf(board, solution), 10, 3)) return { idea, ...board, solution };
  }
  throw new Error(`No board for level ${level}.`);
}

function gridBoard(level: number, dice: Dice, [rowCount, columns, stones, twist]: GridPlan) {
  const ice = twist === 'ice';
  const drafts = gridDrafts(dice, rowCount, columns, stones, twist);
  // Level 7 takes the draft at 70% of the list. Later ones move towards its start: with 100
  // drafts, level 10 takes number 25 and level 40 number 0. An empty list fails here.
  const { path, rows } = drafts[Math.floor(drafts.length * (level === firstGrid ? 0.7 : (40 - level) / 120))];
  // Rows and columns count from 1 because the hint reads them out: cell 9 with 4 columns gives row
  // 3, column 2.
  const board: GridBoard = { rows, begin: [Math.floor(path[0] / columns) + 1, (path[0] % columns) + 1] };
  const drag = path.map((cell) => gridSpot(board, cell));
  // The place of '?' in the joined rows serves as the cell number, which holds as long as a row
  // has one character for each column. The ice is tapped before the path is drawn.
  const solution: Move[] = ice
    ? [{ tap: gridSpot(board, rows.join('').indexOf('?')), times: 2 }, { drag }]
    : [{ drag }];
  if (level === firstGrid) board.guide = drag;
  if (!isSteady(trialOf(board, solution), 10, 2)) throw new Error(`Level ${level} is not won.`);
  return { idea: ice ? 'ice in the only passage' : (twist ?? 'one path'), ...board, solution };
}

export function make() {
  const boards = plans.map((plan, i) => {
    const dice = new Dice(seeded(1300 + i));
    return [57011 + i, isGrid(plan) ? gridBoard(i + 1, dice, plan) : pairsBoard(i + 1, dice, plan)];
  });
  return Object.fromEntries(boards);
}
