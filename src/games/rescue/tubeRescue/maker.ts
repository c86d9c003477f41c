/*
 * Makes the levels from the plans in `course`, with a seed of its own for each. `makeOne` lists
 * the ways that water can take over the bare wall and keeps those that fill the tub in time. It
 * then drafts 500 boards, in which some pipes of a way are fixed and the rest handed to the
 * player, and picks one that leaves no pipe over and has a small share of winning routes. The
 * result is played through before it is returned; a plan that can't be met throws.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { DataUtil } from '../../../core/services/DataUtil';
import { type Node, seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { fallsInto, openings } from './flow';
import { pourSeconds, tubeRescueLevel, tubeWords } from './level';
import { canLay, type Laid, type Route, routesOf, shapes, turnsTo } from './routes';
import {
  cellSpot,
  homeOf,
  type Pipe,
  side,
  type TubeItemRotaType,
  TubeItemType,
  type TubeLevel,
  TubeOutDirType,
} from './TubeDef';
import { TubeRescueGameLogic } from './TubeRescueGameLogic';
import { TubeRescueLevelConfigJson } from './TubeRescueLevelConfig.json';

/**
 * `stock` has a letter for each loose pipe: n never turns, o once, f freely; a capital lies on the wall already, and
 * t in its place, where it may have to be turned. `used` fixed pipes belong to the way, `decoys` don't.
 */
type Plan = readonly [idea: string, wall: string, tub: number, stock: string, used: number, decoys: number];

/** The fixed pipes are the bends, the loose ones straight. */
const bendsOnly = 'from bend to bend';

// biome-ignore format: a table
const course: readonly Plan[] = [
  ['drag', '...... T..... ...... ...... ...... ##..##', 3, 'n', 2, 0],
  ['turn', '...... ...... T..... ...... ...... ###...', 4, 't', 3, 0],
  ['under the roof', '...... ...... T..... ..###. ...... ......', 3, 'ff', 3, 0],
  ['fixed pipes', 'T..... ...... .##.## ...... ...... ......', 5, 'fff', 5, 0],
  ['no turning', '...... ..#... T.#... ..#... ...... ......', 4, 'nnnn', 1, 1],
  ['chute', 'T..#.. ...#.. ...... ...... ...... ...>..', 4, 'fff', 2, 0],
  ['all in place', '..T... ...... ####.. ...... ...... ......', 1, 'tttttt', 2, 0],
  ['one turn', '...... T..#.. ...#.. ...... ....## ......', 5, 'oooo', 4, 2],
  [bendsOnly, '...... ...... ..#... ..#... T.#... ..#...', 4, 'nnnn', 5, 3],
  ['rearrange', 'T..... ...#.. ...... .####. ...... ......', 2, 'FFFFF', 3, 1],
  ['chute', '...T.. ...... ...... ##.... ...... ..<...', 1, 'onnf', 3, 3],
  ['wrong chute', 'T..... ...... ....<. ...... ...#.# ......', 4, 'nnoof', 4, 3],
  ['uphill and back', '...... ...... .###.. .#T... .#.... .#....', 0, 'noonf', 5, 3],
  ['slalom', 'T..... ...... ###..# ...... .#.... ...###', 0, 'nnooo', 6, 4],
  ['all together', '...... ...... T.#... ..#.## ..#... ..##..', 5, 'nnoooo', 6, 4],
];

const game = { kind: GameTypeDef.TubeRescue, folder: 'tubeRescue', words: tubeWords };
/**
 * The position in the string is the rule: n 0, o 1, f 2. The t at 3 is cut down to 2, so such a
 * pipe turns freely too.
 */
const turnsOf = (letter: string): TubeItemRotaType => Math.min(2, 'noft'.indexOf(letter.toLowerCase()));

/** Seconds in which water from the end of a route fills the tub. Pipes hold no drops, so the bare wall tells. */
function pourer(wall: readonly string[], tub: number): (route: Route) => number {
  const known = new Map<number, number>();
  return ({ cell, dir }) => {
    // `dir` runs from 0 to 4, so five numbers for each cell keep the ends apart: cell 14 with 3
    // for down gives 73. Routes with the same end share one trial, whatever pipes lead there.
    const end = 5 * cell + dir;
    if (!known.has(end)) {
      let root: Node;
      // At the start of the trial this puts the logic where it would be once the water had run
      // through the last pipe; from then on the game runs by itself.
      const watch = (steps: number) => {
        if (steps > 1) return;
        const logic = root.get(TubeRescueGameLogic)!;
        logic.lastTubePos = DataUtil.getMatrixXY(side, cell);
        logic.lastTubeOutDir = dir;
        logic.findOver();
      };
      const { win, seconds } = tryLevel({
        ...game,
        level: () => (root = tubeRescueLevel({ wall, tub, pipes: [] })),
        watch,
      });
      // A lost trial counts as endless, so any comparison with a limit turns the route down.
      known.set(end, win ? seconds : Number.POSITIVE_INFINITY);
    }
    return known.get(end)!;
  };
}

/** With an "o" for each fixed pipe: it holds no drops, but who sees water fall across its open mouth expects it to. */
const withPipes = (wall: readonly string[], fixed: readonly Laid[]): string[] =>
  wall.map((row, x) => row.replace(/./g, (sign, y) => (fixed.some(({ cell }) => cell === side * x + y) ? 'o' : sign)));

/** Whether the eye can follow the water. No lucky splashes. */
const isPlain = (wall: readonly string[], tub: number, { cell, dir }: Route) =>
  fallsInto(wall, tub, DataUtil.getMatrixXY(side, cell), dir);

const isBend = ({ type }: Pipe) => type === TubeItemType.四项;

/**
 * Splits a way: the first `used` pipes after mixing are fixed, the rest take the letters of
 * `stock` in turn. For `bendsOnly` the sorting puts the bends in front, and as `makeOne` admits
 * just the ways with exactly `used` bends, the loose pipes are all straight.
 */
function draft(dice: Dice, wall: readonly string[], [idea, , , stock, used, decoys]: Plan, route: Route) {
  const way = dice.mix(route.pipes);
  if (idea === bendsOnly) way.sort((a, b) => +isBend(b) - +isBend(a));
  const strays = idea === bendsOnly ? shapes.filter(isBend) : shapes;
  const free = dice.mix([...wall.join('')].flatMap((sign, cell) => (sign === '.' ? [cell] : [])));
  const aside = free.filter((cell) => !way.some((pipe) => pipe.cell === cell));
  // `splice` also takes the decoys' cells out of `aside`, so that no pipe marked F is hung on one
  // of them further down. This list has to be built before the loose one.
  const fixed: Laid[] = [
    ...way.slice(0, used),
    ...aside.splice(0, decoys).map((cell) => ({ ...dice.pick(strays), cell })),
  ];
  const loose = way.slice(used).map(({ type, rota, cell }, i): Pipe => {
    const turns = turnsOf(stock[i]);
    const count = openings[type].length;
    // Steps back from the goal, no more than the rule lets the player make good. A stock of a
    // single t takes 1, so that the lesson on turning can't start solved.
    const back = stock === 't' ? 1 : dice.between(0, stock[i] === 't' ? 1 : [0, 1, count - 1][turns], 1);
    const home = stock[i] === 't' ? cell : stock[i] === 'F' ? aside.pop() : undefined;
    // Wraps below 1: a bend with goal 1 and one step back starts at 4, and `turnsTo` then finds (1
    // - 4 + 4) % 4 = 1 double tap.
    return { type, rota: ((rota - 1 - back + count) % count) + 1, turns, cell: home, goal: [cell, rota] };
  });
  return { fixed, loose };
}

/**
 * Fixed pipes have no goal and are skipped. The drag comes before the double taps, which are aimed
 * at the goal cell, and "start" comes last because pipes can't be moved once the water runs.
 */
function solutionOf(pipes: readonly Pipe[]): Move[] {
  const moves = pipes.flatMap((pipe): Move[] => {
    if (!pipe.goal) return [];
    const to = cellSpot(pipe.goal[0]);
    const turn: Move[] = [{ tap: to, times: 2 }, { wait: 0.35 }];
    return [
      ...(pipe.cell === pipe.goal[0] ? [] : [{ drag: [homeOf(pipe, pipes), to] }]),
      ...Array.from({ length: turnsTo(pipe, pipe.goal[1]) }, () => turn).flat(),
    ];
  });
  return [...moves, 'start'];
}

function makeOne(plan: Plan, index: number): TubeLevel {
  const [idea, rows, tub, stock, used] = plan;
  const wall = rows.split(' ');
  const dice = new Dice(seeded(1430 + index));
  const pour = pourer(wall, tub);
  const length = stock.length + used;
  // While the rules are taught, the last pipe points at the tub.
  const ways = routesOf(wall, [], length).filter(
    (route) =>
      route.pipes.length === length &&
      (idea !== bendsOnly || route.pipes.filter(isBend).length === used) &&
      isPlain(wall, tub, route) &&
      (index > 3 || route.dir === TubeOutDirType.Down) &&
      pour(route) < pourSeconds - 1.2,
  );
  if (!ways.length) throw new Error(`Level ${index + 1} has no way of ${length} pipes.`);
  // The best board leaves no pipe over, and has few answers among many ways.
  const boards = Array.from({ length: 500 }, () => {
    const way = dice.pick(ways);
    const { fixed, loose } = draft(dice, wall, plan, way);
    // The ends that the water can reach on this board, unfinished ways included, with the pipes
    // and turns that the player has.
    const open = routesOf(wall, fixed, loose.length).filter((route) => canLay(route.loose, loose));
    const wins = open.filter((route) => pour(route) <= pourSeconds + 1);
    // The pipes left over by the thriftiest win that the eye can follow. Without such a win
    // `Math.min` gets no arguments and gives Infinity, and the -Infinity that results is refused
    // below.
    const spare =
      loose.length - Math.min(...wins.filter((route) => isPlain(wall, tub, route)).map((route) => route.loose.length));
    const isClear = isPlain(withPipes(wall, fixed), tub, way);
    // The share of wins is at most 1, so a pipe left over weighs more: no spare with 3 wins among
    // 12 scores 0.25, one spare with 1 among 20 scores 1.05.
    return { pipes: [...fixed, ...loose], spare, isClear, wins: wins.length, score: spare + wins.length / open.length };
  }).filter(({ isClear }) => isClear);
  // If no board qualifies, the first one stays with its negative `spare`; if there are no boards,
  // `wins` is undefined. The check below throws in both cases.
  const { pipes, spare, wins } = boards.reduce(
    (best, board) => (board.spare >= 0 && board.score < best.score ? board : best),
    { ...boards[0], score: 99 },
  );
  if (!wins || spare) throw new Error(`Level ${index + 1} is not won with exactly its pipes.`);
  const taught = pipes.at(-1)!;
  const guide = index < 2 ? [homeOf(taught, pipes), cellSpot(taught.goal![0])] : undefined;
  const level = { idea, wall, tub, place: index % 3, pipes, guide, solution: solutionOf(pipes) };
  if (!isSteady({ ...game, level: () => tubeRescueLevel(level), solution: level.solution }, 10, 1))
    throw new Error(`Level ${index + 1} is not won by its solution.`);
  return level;
}

/**
 * Plans and ids are paired by position, so `course` needs a plan for each entry of the config.
 */
export const make = () =>
  Object.fromEntries(TubeRescueLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeOne(course[i], i)]));
