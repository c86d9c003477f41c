/*
 * Makes the levels by trial: boardFor drafts a board from a plan, several tests throw out those
 * that are too easy or unfair, and levelFor picks the best of the rest. The tests treat the board
 * as a duel in which a hunter steps and the mouse answers at once. The dice are seeded by the
 * level's number, so a level comes out the same each time; adding, dropping or reordering a throw
 * changes the boards.
 */
import { seeded, seedOf } from '../../../../engine';
import { type Link, linksOf, stepCounts } from '../../../../kits/graphs/links';
import { Dice } from '../../../../kits/makers/Dice';
import { type Duel, exploreDuel } from '../../../../kits/makers/exploreDuel';
import { draft } from '../../../../kits/makers/graphDrafts';
import type { Spot } from '../../../../kits/replay/solution';
import { exitFrom, hunterLinks, mouseAnswer } from './chase';
import type { CatMouseLevel } from './level';

type Board = Omit<CatMouseLevel, 'cast'>;
/**
 * The hunters are to move; the mouse has already answered.
 */
interface Position {
  cats: readonly number[];
  mouse: number;
}
interface Plan {
  idea: string;
  shape: number;
  /** Of the shortest win. */
  moves: number;
  cats?: number;
  twoExits?: boolean;
  tunnels?: number;
  planks?: number;
}

const guard = 'guard the way out first';
/**
 * The keys do more than number the levels: they seed the dice, flip the board when even and choose
 * the cast. Renumbering a plan therefore gives a different level.
 */
const plans: Readonly<Record<number, Plan>> = {
  1: { idea: 'close in', shape: 13, moves: 2 },
  2: { idea: guard, shape: 15, moves: 3 },
  3: { idea: guard, shape: 13, moves: 4 },
  4: { idea: guard, shape: 14, moves: 5 },
  5: { idea: 'two exits', shape: 10, moves: 4, twoExits: true },
  6: { idea: 'two exits', shape: 11, moves: 5, twoExits: true },
  7: { idea: 'a way for the mouse alone', shape: 15, moves: 5, tunnels: 1 },
  8: { idea: 'a way for the mouse alone', shape: 13, moves: 6, tunnels: 2 },
  9: { idea: 'only two hunters', shape: 13, moves: 6, cats: 2 },
  10: { idea: 'two exits', shape: 11, moves: 7, twoExits: true },
  21: { idea: 'a way for the hunters alone', shape: 15, moves: 5, cats: 2, planks: 2 },
  22: { idea: 'two exits and a way for the mouse', shape: 10, moves: 7, twoExits: true, tunnels: 1 },
  23: { idea: 'a way for the mouse alone', shape: 14, moves: 8, tunnels: 2 },
  24: { idea: 'two hunters and a way for the mouse', shape: 13, moves: 9, cats: 2, tunnels: 1 },
  25: { idea: 'a way for each side alone', shape: 11, moves: 8, twoExits: true, tunnels: 1, planks: 1 },
};

/**
 * The duel for exploreDuel. The mouse's answer is fixed by its list, so each move of a hunter
 * leads to exactly one outcome.
 */
function duelOf(board: Board): Duel<Position> {
  const { places, exits, mouseWays, cats, mouse } = board;
  const catWays = linksOf(places.length, hunterLinks(board));
  const endInfo = exits.map(([lastPos, endPos]) => ({ lastPos, endPos }));
  // A mouse without a free place is caught. One that reaches the place in front of a free exit
  // already counts as gone.
  const answer = (cats: number[], from: number) => {
    const isFree = (place: number) => !cats.includes(place);
    const mouse = mouseAnswer(mouseWays[from], isFree);
    if (mouse === undefined) return 'won';
    return exitFrom(mouse, endInfo, isFree) ? 'lost' : { cats, mouse };
  };
  return {
    start: { cats, mouse },
    // Hunters are interchangeable, so [7, 3] and [3, 7] share the key "3,7 5" with the mouse on 5.
    // The sort works on a copy, because the order of cats matters elsewhere.
    keyOf: ({ cats, mouse }) => `${[...cats].sort()} ${mouse}`,
    movesOf: ({ cats, mouse }) =>
      cats.flatMap((from) =>
        catWays[from]
          .filter((to) => to !== mouse && !cats.includes(to))
          .map((to) => ({
            move: `${from}>${to}`,
            next: answer(
              cats.map((cat) => (cat === from ? to : cat)),
              mouse,
            ),
          })),
      ),
  };
}

/** Whether always stepping towards the mouse wins. */
function chasingWins(board: Board): boolean {
  // Plays greedily: an immediate win is taken, otherwise the step that gains most on the mouse.
  const duel = duelOf(board);
  const ways = linksOf(board.places.length, hunterLinks(board));
  let position = duel.start;
  // A chase may run in circles, so after 20 turns it counts as failed.
  for (let turn = 0; turn < 20; turn++) {
    const steps = stepCounts(ways, [position.mouse]);
    const nearness = (move: string) => {
      const [from, to] = move.split('>').map(Number);
      // The gain weighs ten times the distance left: a step from 3 to 2 scores -8, one from 2 to 1
      // scores -9 and comes first.
      return 10 * (steps[to] - steps[from]) + steps[to];
    };
    const moves = duel.movesOf(position).sort((a, b) => nearness(a.move) - nearness(b.move));
    if (moves.some(({ next }) => next === 'won')) return true;
    // Wins were dealt with above, so a text here means that the mouse got away.
    if (!moves.length || typeof moves[0].next === 'string') return false;
    position = moves[0].next;
  }
  return false;
}

/** Whether the cats win wherever the mouse goes: who thinks further than it does must not find every move refuted. */
function canForce(board: Board): boolean {
  // Unlike duelOf, this lets the mouse take any free way, not just its favourite. It first
  // collects the positions that can be reached, then works back from the wins.
  const { exits, mouseWays, places } = board;
  const catWays = linksOf(places.length, hunterLinks(board));
  const endInfo = exits.map(([lastPos, endPos]) => ({ lastPos, endPos }));
  const keyOf = ({ cats, mouse }: Position) => `${[...cats].sort()} ${mouse}`;
  /** For each position its moves, and for each of them the positions that the mouse may make of it. */
  const known = new Map<string, string[][]>();
  const open: Position[] = [board];
  // The list grows while it is walked, and the loop also visits what is added; known keeps it from
  // going on for ever.
  for (const { cats, mouse } of open) {
    const key = keyOf({ cats, mouse });
    if (known.has(key)) continue;
    const moves: string[][] = [];
    known.set(key, moves);
    for (const from of cats)
      for (const to of catWays[from]) {
        if (to === mouse || cats.includes(to)) continue;
        const moved = cats.map((cat) => (cat === from ? to : cat));
        const isFree = (place: number) => !moved.includes(place);
        const steps = mouseWays[mouse].filter(isFree);
        // A move that would let the mouse reach an exit is dropped, as a forced win can't contain
        // it.
        if (steps.some((place) => exitFrom(place, endInfo, isFree))) continue;
        const after = steps.map((place) => ({ cats: moved, mouse: place }));
        // A shut-in mouse leaves an empty list here, which every() below accepts as won.
        moves.push(after.map(keyOf));
        open.push(...after);
      }
  }
  const won = new Set<string>();
  // A position is won if one of its moves leads to won positions whatever the mouse does. Passes
  // repeat until one adds nothing; the -1 lets the first pass run. Positions from which the mouse
  // can go round for ever never get in.
  for (let before = -1; before < won.size; ) {
    before = won.size;
    for (const [key, moves] of known) if (moves.some((after) => after.every((one) => won.has(one)))) won.add(key);
  }
  return won.has(keyOf(board));
}

/** Whether the move brings a cat next to the mouse: what a teaching hand should show. */
const closesIn = ({ mouse, mouseWays }: Board, move: string) => {
  const [from, to] = move.split('>').map(Number);
  return mouseWays[mouse].includes(to) && !mouseWays[mouse].includes(from);
};

/** Whether a hunter takes one of its own ways, where there are any. */
const crosses = (solution: readonly string[], planks?: readonly Link[]) =>
  !planks || planks.some(([a, b]) => solution.includes(`${a}>${b}`) || solution.includes(`${b}>${a}`));

/** Stretches the places over the rug, with the exits below or above. */
function fitted(spots: readonly Spot[], isFlipped: boolean): Spot[] {
  // The largest x becomes 245, and y runs from -425 to 140. The lowest spot, an exit, lands at
  // -425, or at 140 when flipped. Spots of equal height would divide by zero.
  const ys = spots.map(([, y]) => y);
  const [low, high, wide] = [Math.min(...ys), Math.max(...ys), Math.max(...spots.map(([x]) => x))];
  return spots.map(([x, y]) => [
    Math.round((245 * x) / wide),
    Math.round(-425 + (565 * (isFlipped ? high - y : y - low)) / (high - low)),
  ]);
}

/**
 * Gives undefined if the draft is unfit; the caller then simply throws again.
 */
function boardFor(plan: Plan, isFlipped: boolean, dice: Dice): Board | undefined {
  const { shape, cats = 3, twoExits, tunnels = 0, planks = 0 } = plan;
  const { spots, links } = draft(shape, 0.7 + 0.3 * dice.random(), dice)!;
  const low = Math.min(...spots.map(([, y]) => y));
  const inner = [...spots.keys()];
  const lowest = inner.filter((place) => spots[place][1] === low);
  const isPointed = twoExits && lowest.length === 1;
  // Two exits lie in the corners: beside the tip of a pointed board, else under its outermost places.
  const fronts = isPointed
    ? [lowest[0] - 2, lowest[0] - 1]
    : twoExits
      ? [lowest[0], lowest.at(-1)!]
      : [lowest[Math.floor(lowest.length / 2)]];
  // Beside a tip the exits lie at x = ±200 and 30 below it, otherwise 190 straight below their
  // fronts.
  const doors = fronts.map(
    (front): Spot => (isPointed ? [200 * Math.sign(spots[front][0]), low - 30] : [spots[front][0], low - 190]),
  );
  // Exits are numbered after the inner places: with 13 spots they are 13 and 14.
  const exits = fronts.map((front, i): Link => [front, spots.length + i]);
  const places = fitted([...spots, ...doors], isFlipped);
  const mixed = dice.mix(links);
  // The planks leave mixed here, so the mouse never learns of them. The tunnels stay in mixed but
  // not in open: of 20 links with one of each, the mouse knows 19 and both sides share 18.
  const own = mixed.splice(0, planks);
  const open = mixed.slice(tunnels);
  const all = linksOf(places.length, [...mixed, ...exits]);
  const steps = stepCounts(
    all,
    exits.map(([, exit]) => exit),
  );
  // Drawn from the inner places without repeats, so no piece starts on an exit or on another
  // piece.
  const [mouse, ...hunters] = dice.mix(inner);
  const isWhole = stepCounts(linksOf(spots.length, open), [0]).every(Number.isFinite);
  // The shared ways must connect the inner places, the mouse must not start right in front of an
  // exit, and no inner place may be a dead end for it.
  if (!isWhole || steps[mouse] < 2 || inner.some((place) => all[place].length < 2)) return undefined;
  // Nearest to an exit first. As mouseAnswer takes the first free place, this order is the mouse's
  // whole strategy.
  const mouseWays = all.map((list) => list.sort((a, b) => steps[a] - steps[b]));
  // With no tunnels or planks the spread of 0 adds no field, and crosses then demands nothing.
  return {
    places,
    links: open,
    ...(tunnels && { tunnels: mixed.slice(0, tunnels) }),
    ...(planks && { planks: own }),
    exits,
    mouseWays,
    cats: hunters.slice(0, cats),
    mouse,
  };
}

/** Of the boards on which plain chasing fails, one whose shortest win is as long as planned, or nearly. */
function levelFor(level: number, plan: Plan) {
  const dice = new Dice(seeded(seedOf(2113, level)));
  const found: { board: Board; solution: string[]; luck: number }[] = [];
  const missOf = ({ solution }: (typeof found)[number]) => Math.abs(solution.length - plan.moves);
  // Stops once six boards have exactly the planned length, or after 5000 tries.
  for (let tries = 0; tries < 5000 && found.filter((one) => !missOf(one)).length < 6; tries++) {
    const board = boardFor(plan, level % 2 === 0, dice);
    // Level 1 must be winnable by plain chasing, the others must not.
    if (!board || chasingWins(board) !== (level === 1)) continue;
    const { solution, luck, ends } = exploreDuel(duelOf(board))!;
    if (!solution || !ends || !canForce(board) || !crosses(solution, board.planks)) continue;
    // Level 1 needs a first move that the hand can teach; the others a luck below 0.2.
    if (level === 1 ? closesIn(board, solution[0]) : luck < 0.2) found.push({ board, solution, luck });
  }
  if (!found.length) throw new Error(`Level ${level}: no board will do.`);
  // Early levels forgive more.
  const [{ board, solution }] = found.sort(
    (a, b) => missOf(a) - missOf(b) || (level < 7 ? b.luck - a.luck : a.luck - b.luck),
  );
  // Levels 1 and 2 have the cats; from 3 on it goes dogs, police, cats and round again.
  const cast = (['cats', 'dogs', 'police'] as const)[level < 3 ? 0 : (level + 1) % 3];
  // Parsing stops at the ">", so "12>5" gives 12, the place of the cat to move first.
  return { idea: plan.idea, cast, ...board, ...(level === 1 && { teach: Number.parseInt(solution[0], 10) }), solution };
}

/** The duels of cats and mouse, by their place in the list. */
export const catMouseLevels = () =>
  Object.entries(plans).map(([level, plan]) => [Number(level), levelFor(Number(level), plan)] as const);
