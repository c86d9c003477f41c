import type { GameTypeDef } from '../../../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../../../engine';
import { Dice } from '../../../../../kits/makers/Dice';
import { keepOrMake } from '../../../../../kits/makers/keepOrMake';
import { fromTheOtherSide, knownAnswersWin } from '../../../../../kits/makers/knownAnswers';
import { isSteady, type Trial, tryLevel } from '../../../../../kits/makers/trial';
import { winningRange } from '../../../../../kits/makers/winningRange';
import type { Move, Solution, Spot } from '../../../../../kits/replay/solution';
import { type Board, type Box, shot } from '../board';
import { oneShotLevel } from '../level';
import { type Plan, planOf } from '../plan';
import { gateTimes } from '../SlidingGate';
import type { Theme } from '../theme';
import { type Draft, draft } from './drafts';
import { aimLength, fly, isHandy, type Opening, sweep } from './flight';
import type { Furniture } from './furniture';
import { sceneOf } from './scene';
import { easeOf, type Find, tightened } from './tighten';

export interface Order {
  kind: GameTypeDef;
  folder: string;
  number: number;
  /** See `Plan`. */
  word: string;
  themeName: string;
  theme: Theme;
  /** What share of all shots may win. */
  luck: number;
  /** The first with its gesture: the hand shows it. */
  teaches?: boolean;
  /** A room that was laid out by hand, or what the drawn one is furnished with. */
  room: Layout | Furniture;
  /** The boards so far: it shall look like none of them. */
  earlier: readonly Board[];
  /** Whether the shot of an earlier board may win it, since some furniture leaves little choice. */
  mayRepeat?: boolean;
  /** Ways that have been asked for lately, or often enough. */
  worn?: ReadonlySet<string>;
  /** The list as it is now. Of its drawn boards those stay that are still good. */
  levels: unknown;
}

type Solved = Board & { solution: Solution };

export interface Layout extends Draft {
  idea: string;
  /** Walls that may be shifted a little, until the opening is wide enough. */
  loose?: readonly Box[];
}

/** The touches that do the room's trick. */
function trickMove({
  cover,
  lift,
  walk,
  stretch,
  target,
  shooter,
}: Draft): Extract<Move, { drag: unknown }> | undefined {
  const pull = ([x, y]: Spot, [dx, dy]: Spot) => ({
    drag: [
      [x, y],
      [x + dx + 24 * Math.sign(dx), y + dy],
    ] as Spot[],
  });
  const [x, y] = target;
  if (lift) return pull([x, y + 90], [0, lift]);
  if (walk) return pull([shooter[0], shooter[1] + 90], [walk, 0]);
  if (stretch) return { ...pull([x + 30, y + 60], [70, 70]), with: pull([x - 30, y + 60], [-70, 70]).drag };
  if (!cover || cover.how === 'gate') return undefined;
  const [cx, cy, width, height] = cover.box;
  if (cover.by) return pull([cx, cy], cover.by);
  const [dx, dy] = width > height ? [60, 0] : [0, 60];
  return { drag: [round([cx - dx, cy - dy]), round([cx + dx, cy + dy])], times: 4 };
}

const round = ([x, y]: Spot): Spot => [Math.round(x), Math.round(y)];

/** From near the shooter to as far as the board goes in that direction. */
function aimAt([x, y]: Spot, degrees: number): Spot[] {
  const [dx, dy] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  const far = aimLength([x, y], degrees);
  return [Math.min(150, far / 2), far].map((way) => round([x + dx * way, y + dy * way]));
}

/** Whether an opening is the way in that the plan asks for. Off a corner or a bumper nobody can aim. */
const isPlanned =
  ({ route: wanted, bounces }: Plan, worn?: ReadonlySet<string>) =>
  ({ route }: Opening) =>
    wanted ? route === wanted : route.length === bounces && !/x/.test(route) && !worn?.has(route);

/** The way in that the plan asks for, if the room has no easier one. */
function findWay(room: Draft, plan: Plan, { theme, worn }: Order): Find | undefined {
  const { bounces } = plan;
  const scene = sceneOf(room, theme, true);
  const isWanted = isPlanned(plan, worn);
  const isShortCut = ({ route }: Opening) => route.length < bounces;
  const glance = sweep(scene, 3, bounces);
  if (!glance.some(isWanted) || glance.some(isShortCut)) return undefined;
  const opening = sweep(scene, 0.5, bounces).find(isWanted);
  if (!opening || opening.width < 2.5) return undefined;
  return sweep(scene, 0.5, bounces).some(isShortCut) ? undefined : { room, opening, luck: easeOf(scene, plan) };
}

function isAlike(room: Draft, earlier: readonly Board[]): boolean {
  const places = ({ shooter, target }: Draft) => `${shooter} ${target}`;
  return earlier.slice(-9).some((other) => places(other) === places(room));
}

/** The same moment in the gate's first round. */
const inRound = (at: number) => Math.round(((at + gateTimes.round) % gateTimes.round) * 10) / 10;

/** In the middle of the moments at which the shot gets past the gate. */
function wellTimed(trial: Trial, fire: Extract<Move, { drag: unknown }>, at: number): Solution {
  const shotAt = (moment: number): Solution => [{ ...fire, at: inRound(moment) }];
  const wins = (moment: number) => tryLevel({ ...trial, solution: shotAt(moment) }).win === true;
  const half = gateTimes.round / 2;
  const [early, late] = winningRange(at, 0.1, [at - half, at + half], wins);
  return shotAt((early + late) / 2);
}

/** Shots that have won earlier boards with the same furniture, and their mirror images: they don't win this one. */
const knownShots = ({ room, earlier }: Order): Solution[] =>
  (earlier as readonly Solved[]).flatMap(({ idea = '', solution }) =>
    idea.split(', ')[0] === room ? [solution, fromTheOtherSide(solution)] : [],
  );

/** The room as a level, if the real rules agree with the model. */
function finished(room: Draft, opening: Opening, order: Order, idea: string): Solved | undefined {
  const { kind, folder, theme, teaches, word } = order;
  const scene = sceneOf(room, theme, true);
  const { way, length } = fly(scene, opening.middle);
  const aim = aimAt(scene.mouth, opening.middle);
  // The shot must arrive with some force left.
  if (!isHandy(scene, opening) || length > 1720) return undefined;
  const trick = trickMove(room);
  const flies = -Math.log(1 - (length * shot.damping) / shot.speed) / shot.damping;
  const at = inRound(gateTimes.widest - flies - 0.5);
  const fire = { drag: aim, for: 0.3, ...(room.cover?.how === 'gate' && { at }) };
  const asked = planOf(word).trick ? word : opening.route;
  const board: Board = { theme: order.themeName, idea, way: asked, ...room };
  if (teaches && trick) board.guide = [...trick.drag, ...(trick.times ? trick.drag : [])];
  else if (teaches) {
    // The first board shows the whole flight, a later one only how to aim.
    const flight = way.map(round);
    const isFirst = !order.earlier.length;
    board.guide = isFirst ? aim : flight.slice(0, 2);
    if (isFirst) board.hint = flight;
  }
  const solution = trick ? [trick, fire] : [fire];
  const trial = { kind, folder, level: () => oneShotLevel(board, theme), solution, seconds: 7 };
  if (!tryLevel(trial).win || !isSteady(trial)) return undefined;
  const straight: Solution = [{ drag: [aim[0], [room.target[0], room.target[1] + 80]] }];
  if (!order.mayRepeat && knownAnswersWin(trial, knownShots(order))) return undefined;
  const mustFail = planOf(word).bounces > 0;
  if (mustFail && tryLevel({ ...trial, solution: straight }).win) return undefined;
  return { ...board, solution: room.cover?.how === 'gate' ? wellTimed(trial, fire, at) : solution };
}

/** The first of the rooms that leaves no more to chance than the order allows, or else the one that leaves least. */
function settled(finds: Iterable<Find>, order: Order, idea: string): Solved | undefined {
  const { theme, word, luck } = order;
  const steps: Find[] = [];
  for (const find of finds)
    for (const step of tightened(find, theme, planOf(word))) {
      const board = step.luck <= luck && finished(step.room, step.opening, order, idea);
      if (board) return board;
      if (step.luck > luck) steps.push(step);
    }
  for (const { room, opening } of steps.sort((a, b) => a.luck - b.luck)) {
    const board = finished(room, opening, order, idea);
    if (board) return board;
  }
  return undefined;
}

/** The room with its loose walls where the opening is widest and little else wins. */
function furnished({ loose = [], idea, ...room }: Layout, order: Order, dice: Dice): Solved {
  const plan = planOf(order.word);
  const found: (Find & { worth: number })[] = [];
  for (let tries = 0; tries < (loose.length ? 150 : 1); tries++) {
    const by = () => (tries ? dice.between(-60, 60, 10) : 0);
    const moved = loose.map(([x, y, ...size]): Box => [x + by(), y + by(), ...size]);
    const tried = { ...room, walls: [...room.walls, ...moved] };
    const scene = sceneOf(tried, order.theme, true);
    const openings = sweep(scene, 0.5);
    const opening = openings.find(isPlanned(plan));
    if (!opening) continue;
    const shortCut = openings.find(({ route }) => route.length < plan.bounces)?.width ?? 0;
    const luck = easeOf(scene, plan);
    found.push({ room: tried, opening, luck, worth: Math.min(opening.width, 9) - 2 * shortCut - 20 * luck });
  }
  const board = settled(found.sort((a, b) => b.worth - a.worth).slice(0, 8), order, idea);
  if (board) return board;
  throw new Error(`${order.number} can't be won as planned: ${JSON.stringify(found[0])}.`);
}

/** Whether a drawn board is what its order asks for, and asks for another shot than those before it. */
function isGood({ solution, ...board }: Solved, order: Order, idea: string): boolean {
  const { kind, folder, theme, themeName, teaches = false } = order;
  if (board.idea !== idea || board.theme !== themeName || !!board.guide !== teaches) return false;
  const { trick, bounces } = planOf(order.word);
  const { way = '' } = board;
  if (order.worn?.has(way) || (trick ? way !== order.word : way.length !== bounces)) return false;
  const trial = { kind, folder, level: () => oneShotLevel(board, theme), seconds: 7 };
  return tryLevel({ ...trial, solution }).win === true && !knownAnswersWin(trial, knownShots(order));
}

/** Rooms drawn by lot: first those that leave least to chance, or in early levels those that forgive most. */
function drawnFinds(dice: Dice, name: Furniture, order: Order): Find[] {
  const { word, theme, earlier, luck } = order;
  const plan = planOf(word);
  const found: Find[] = [];
  for (let tries = 0; tries < 8000 && found.length < 40; tries++) {
    const room = draft(dice, plan, theme, name);
    if (!room || isAlike(room, earlier)) continue;
    // The board fills the frame: its figures are far apart, and not all at the bottom.
    const [[ax, ay], [bx, by]] = [room.shooter, room.bomb ?? room.portal ?? room.target];
    if (Math.hypot(ax - bx, ay - by) < 360 || Math.max(...room.walls.map(([, y]) => y)) < 40) continue;
    const find = findWay(room, plan, order);
    if (!find) continue;
    const needsTrick = room.cover || trickMove(room);
    if (needsTrick && sweep(sceneOf(room, theme, false), 0.5).some(({ width }) => width > 1)) continue;
    found.push(find);
  }
  return found.sort((a, b) => (luck > 0.1 ? b.opening.width - a.opening.width : a.luck - b.luck));
}

function* findsFor(name: Furniture, order: Order): Generator<Find> {
  const dice = new Dice(seeded(order.number));
  for (let round = 0, left = 15; round < 30 && left > 0; round++) {
    const finds = drawnFinds(dice, name, order).slice(0, 5);
    left -= finds.length;
    yield* finds;
  }
}

export function makeBoard(order: Order): Solved {
  const { number, word, room, levels } = order;
  if (typeof room === 'object') return furnished(room, order, new Dice(seeded(number)));
  const { trick } = planOf(word);
  const idea = trick ? `${room}, ${trick}` : room;
  const draw = (mayRepeat: boolean) => settled(findsFor(room, order), { ...order, mayRepeat }, idea);
  return keepOrMake(
    levels,
    number,
    (board: Solved) => isGood(board, order, idea),
    (old) => {
      const board = draw(false) ?? (old?.idea === idea ? old : draw(true));
      if (!board) throw new Error(`No room for ${number}, ${room} ${word}.`);
      return board;
    },
  );
}
