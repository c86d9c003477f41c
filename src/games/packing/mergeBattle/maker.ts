/*
 * Makes the levels from a list of plans. For each plan it draws a formation, judges it by the
 * longest chain and by the chance of finding one blindly, and moves soldiers about until the plan
 * is nearly met. The enemy's number then follows from the best result, one below it, as a tie
 * loses. The judging works on indices into the list of spots, which sights, chains and drags
 * share.
 */
import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import type { Spot } from '../../../kits/replay/solution';
import { middleOf, spotsOf } from './field';
import { wayRound } from './waysRound';

/**
 * Rows of the yard: on "x" nobody stands, on "o" always somebody. `left` soldiers can't be in the longest chain;
 * `chance` is that of a player who strings them at random. One of them may be a king with a number of his own.
 */
type Plan = [idea: string, yard: string, soldiers: number, left: number, chance: number, king?: number];

/**
 * Rows are parted by blanks: field(3, 2) is "... ...", and each dot is a cell where somebody may
 * stand.
 */
const field = (columns: number, lines: number) => Array(lines).fill('.'.repeat(columns)).join(' ');
const ring = '..... .xxx. .xxx. .xxx. .....';
const longRing = '..... .xxx. .xxx. .xxx. .xxx. .....';
/** Who stands on such squares sees nobody of the rows next to his. */
const chessboard = '.x.x. x.x.x .x.x. x.x.x .x.x. x.x.x';

/**
 * The order matters: a plan's index gives both its level number and its seed. The ideas matter
 * too, as judged looks at how they begin ("two loose", "pass", "go round").
 */
const plans: Plan[] = [
  ['turn corners', field(3, 3), 4, 0, 0.5],
  ['across gaps', field(3, 4), 6, 0, 0.3],
  ['begin at a loose end', field(4, 4), 7, 0, 0.18],
  ['pass over the chained', field(3, 3), 5, 0, 0.2],
  ['a king who wins alone', field(3, 3), 5, 0, 0.4, 8],
  ['one messenger between two troops', '..xx ..xo ..xx xx.. xx..', 9, 0, 0.1],
  ['go round one, link him later', 'xoxx ooox xoxx', 5, 1, 0.4],
  ['all along the fence', ring, 10, 0, 0.08],
  ['two troops that never meet: which is larger?', chessboard, 13, 6, 0.15],
  ['a king who is too weak alone', 'xx.xx x...x ..... x...x xx.xx', 10, 0, 0.05, 8],
  ['leave one behind', field(5, 5), 11, 1, 0.04],
  ['pass over the chained', field(5, 5), 12, 0, 0.025],
  ['one messenger between two troops', '...xx ...xo ...xx xxx.. xxx.. xxx..', 12, 0, 0.02],
  ['go round one, link him later', 'xxoxo xoxxx ooxoo xoxxo xxxxo', 10, 1, 0.1],
  ['all along the fence', longRing, 13, 0, 0.012],
  ['a king who is as strong as the enemy', field(5, 6), 13, 0, 0.014, 12],
  ['a spearhead', 'xx.xx x...x ..... ..... x...x xx.xx', 14, 0, 0.008],
  ['two loose ends', field(5, 6), 14, 0, 0.006],
  ['a king who wins alone', field(5, 6), 14, 0, 0.01, 15],
  ['two loose ends', field(5, 6), 15, 0, 0.002],
];

/** For each soldier, those in each of the four directions, nearest first. */
const sightsOf = (spots: Spot[]): number[][][] =>
  spots.map(([x, y]) => {
    // Spots come row by row from the top, left to right, so y falls along the list. Those to the
    // right and below are thus nearest first already, and the other two directions have to be
    // reversed.
    const where = (test: (spot: Spot) => boolean) => [...spots.keys()].filter((i) => test(spots[i]));
    return [
      where(([a, b]) => b === y && a > x),
      where(([a, b]) => b === y && a < x).reverse(),
      where(([a, b]) => a === x && b < y),
      where(([a, b]) => a === x && b > y).reverse(),
    ];
  });

/** The longest chain of straight strokes, and the chance of hitting on one as long. */
function longest(sights: number[][][]) {
  // Results are kept by position and set of linked soldiers, since many orders lead to the same
  // state.
  type Best = { chain: number[]; chance: number };
  const known = new Map<number, Best>();
  // All choices count as equally likely, and those with a shorter chain add nothing. Of three
  // choices, two that reach the most with chances 1 and 0.5 give 1.5 / 3 = 0.5. Without a choice
  // the chain ends, with chance 1.
  const among = (choices: number[], taken: number): Best => {
    const all = choices.map((next) => from(next, taken | (1 << next)));
    const most = Math.max(...all.map(({ chain }) => chain.length));
    const best = all.filter(({ chain }) => chain.length === most);
    return {
      chain: best[0]?.chain ?? [],
      chance: all.length ? best.reduce((sum, one) => sum + one.chance, 0) / all.length : 1,
    };
  };
  const from = (at: number, taken: number): Best => {
    // Unique while there are fewer than 32 soldiers: soldier 2 with 0 and 2 taken (bits 101, so 5)
    // gives 5 * 32 + 2 = 162.
    const key = taken * 32 + at;
    if (!known.has(key)) {
      // In each direction the nearest who is not linked yet, so linked ones are passed over and
      // there are at most four choices.
      const rest = among(
        sights[at].flatMap((sight) => sight.find((i) => !(taken & (1 << i))) ?? []),
        taken,
      );
      known.set(key, { ...rest, chain: [at, ...rest.chain] });
    }
    return known.get(key)!;
  };
  return among([...sights.keys()], 0);
}

/** A formation, and how far it is from its plan. */
function judged(signs: string[], [idea, yard, soldiers, left, aim]: Plan) {
  // The yard's rows must be equally wide, since each cuts its part out of the flat list by its own
  // length.
  const rows = yard.split(' ').map(({ length }, y) => signs.slice(y * length, (y + 1) * length).join(''));
  const spots = spotsOf(rows);
  const sights = sightsOf(spots);
  const open = sights.map((four) => four.filter((sight) => sight.length).length);
  const ends = open.filter((count) => count === 1).length;
  const { chain, chance } = longest(sights);
  // The costly search for a way round runs only where the plain chain already has the planned
  // length.
  const round = idea.startsWith('go round') && chain.length === soldiers - left ? wayRound(rows) : undefined;
  // True if some step reaches one who is not the nearest in any direction, so that somebody
  // already linked stands between.
  const passesOver = chain.some((at, n) => n && !sights[chain[n - 1]].some((sight) => sight[0] === at));
  // In order: somebody sees nobody; too few loose ends, meaning soldiers with a neighbour in one
  // direction only; a row without soldiers; passing over where it is not wanted, or missing where
  // it is; no way round.
  const faults = [
    open.includes(0),
    ends < (idea.startsWith('two loose') ? 2 : yard.includes('x') ? 0 : 1),
    rows.some((row) => !row.includes('o')),
    idea.startsWith('pass') ? !passesOver : soldiers < 9 && passesOver,
    idea.startsWith('go round') && !round,
  ];
  // A fault or a soldier too many or too few costs 3, far more than a wrong chance: 0.25 where 0.5
  // is planned costs ln 2, about 0.69, and so does 1.
  const miss = 3 * (faults.filter(Boolean).length + Math.abs(soldiers - left - chain.length));
  // In the cells of wayRound x is the row and y the column, hence the swap.
  const drag = round ? round.map(({ x, y }) => middleOf(rows, y, x)) : chain.map((at) => spots[at]);
  // Going round links everybody: with 5 soldiers and 1 left the plain chain has 4, but 5 count.
  // The enemy then gets 4, and the plain chain only ties.
  const count = round ? soldiers : chain.length;
  return { signs, rows, chance, drag, count, miss: miss + Math.abs(Math.log(chance / aim)) };
}

const standing = (rows: readonly string[]) =>
  rows.flatMap((row, y) => [...row].flatMap((sign, x): [number, number][] => (sign === 'o' ? [[x, y]] : [])));

export function make() {
  const levels = plans.map((plan, i) => {
    const [idea, yard, soldiers, , , king] = plan;
    const dice = new Dice(seeded(seedOf('mergeBattle', i)));
    const ground = [...yard.replaceAll(' ', '')];
    const fixed = ground.filter((sign) => sign === 'o').length;
    const free = [...ground.keys()].filter((cell) => ground[cell] === '.');
    // Cells marked "o" are filled already, so only the rest is drawn: 9 soldiers with one fixed
    // leave 8 for the free cells.
    const first = new Set(dice.mix(free).slice(0, soldiers - fixed));
    let best = judged(
      ground.map((sign, cell) => (sign === 'o' || first.has(cell) ? 'o' : '.')),
      plan,
    );
    // One soldier at a time steps elsewhere, while that brings the plan nearer.
    for (let round = 0; round < 600 && first.size && best.miss > 0.15; round++) {
      const signs = [...best.signs];
      const cells = dice.mix(free);
      // Both come from the free cells, so fixed soldiers stay. Where all are fixed the loop is not
      // entered, as there would be nobody to move.
      const [from, to] = [...'o.'].map((sign) => cells.find((cell) => signs[cell] === sign)!);
      [signs[from], signs[to]] = ['.', 'o'];
      const next = judged(signs, plan);
      // Steps that are worse by up to 0.02 are taken as well, which lets the search wander among
      // nearly equal formations.
      if (next.miss <= best.miss + 0.02) best = next;
    }
    const { rows, drag, chance, count } = best;
    const board = { idea, rows, enemy: count - 1, blindWins: Number(chance.toFixed(3)) };
    const line = [{ drag, for: drag.length / 5 }];
    if (!king) return [212501 + i, { ...board, solution: line }];
    const [column, row] = dice.pick(standing(rows));
    // The king takes the place of a soldier after the search, so spots and chain stay valid and he
    // counts as one in it.
    const led = rows.map((signs, y) => (y === row ? `${signs.slice(0, column)}K${signs.slice(column + 1)}` : signs));
    // Who can't win by numbers sends him alone.
    const isAlone = king > count;
    // A king of 8 with a chain of 5 faces 7: he wins alone and the chain loses. A king of 12 with
    // a chain of 13 faces 12, so alone he only ties.
    const enemy = isAlone ? king - 1 : count - 1;
    const solution = isAlone ? [{ tap: middleOf(rows, column, row) }] : line;
    return [212501 + i, { ...board, rows: led, enemy, king, solution }];
  });
  return Object.fromEntries(levels);
}
