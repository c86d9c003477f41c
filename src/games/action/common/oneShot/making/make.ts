import { seeded } from '../../../../../engine';
import type { GameTypeDef } from '../../../../../flow/catalogue/GameTypeDef';
import { Dice } from '../../../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../../../kits/replay/solution';
import { areas, type Board, type Box, facing, goalScale, mouthOf, moverSize, portalSize, shot, thick } from '../board';
import { oneShotLevel } from '../level';
import { type Plan, planOf } from '../plan';
import { gateTimes } from '../SlidingGate';
import type { Theme } from '../theme';
import { areApart, boundsOf, type Draft, discBox, draft } from './drafts';
import { fly, luckOf, type Opening, type Scene, sweep } from './flight';
import type { Furniture } from './furniture';

export interface Order {
  kind: GameTypeDef;
  folder: string;
  number: number;
  /** See `Plan`. */
  word: string;
  themeName: string;
  theme: Theme;
  /** What share of random shots may win, about. */
  luck: number;
  /** The first with its gesture: the hand shows it. */
  teaches?: boolean;
  /** A room that was laid out by hand, or what the drawn one is furnished with. */
  room: Layout | Furniture;
  /** The boards so far: it shall look like none of them. */
  earlier: readonly Board[];
}

export interface Layout extends Draft {
  idea: string;
  /** Walls that may be shifted a little, until the opening is wide enough. */
  loose?: readonly Box[];
}

const placed = ([x, y, width, height]: Box, [footX, footY]: Spot, scale = 1): Box => [
  footX + x * scale,
  footY + y * scale,
  width * scale,
  height * scale,
];

/** The room as the shot finds it, before or after the player has done its trick. */
function sceneOf(room: Draft, theme: Theme, isDone: boolean): Scene {
  const { cover, movers = [], bomb, portal, stretch, reach } = room;
  const done = Number(isDone);
  const shooter: Spot = [room.shooter[0] + done * (room.walk ?? 0), room.shooter[1]];
  const target: Spot = [room.target[0], room.target[1] + done * (room.lift ?? 0)];
  const [ahead, up] = mouthOf(!!theme.isKicked);
  const walls = [...room.walls];
  if (cover && !(isDone && cover.how === 'rub')) walls.push(placed(cover.box, isDone ? cover.by! : [0, 0]));
  const [mover, ...decoys] = movers.map(([x, y, way]): Box => [x, y, ...moverSize(way)]);
  const scale = !stretch ? 1 : isDone ? goalScale.large : goalScale.small;
  const wins = [placed(theme.goal ? areas.goal : areas.figure, target, scale)];
  if (mover) wins.push(mover);
  if (bomb) wins.push(placed(areas.bomb, bomb));
  if (portal) wins.push([...portal, portalSize, portalSize]);
  return {
    mouth: [shooter[0] + facing(room.shooter) * ahead, shooter[1] + up],
    shooter: placed(areas.shooter, shooter),
    walls,
    bumpers: room.bumpers ?? [],
    wins,
    loses: decoys,
    reach,
  };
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
  const far = Math.min((Math.sign(dx) * 345 - x) / dx, ((dy > 0 ? 470 : -490) - y) / dy);
  return [Math.min(150, far / 2), far].map((way) => round([x + dx * way, y + dy * way]));
}

/** Little more than the answer needs, so that a wrong shot is over soon and seldom wins in the end. */
const reachFor = (length: number) => Math.round(1.12 * length + 90);

interface Find {
  room: Draft;
  opening: Opening;
  luck: number;
}

/** The way in that the plan asks for, if the room has no easier one. */
function findWay(room: Draft, { bounces }: Plan, { theme }: Order): Find | undefined {
  const scene = sceneOf(room, theme, true);
  const isWanted = ({ route }: Opening) => route.length === bounces && !/x/.test(route);
  const isShortCut = ({ route }: Opening) => route.length < bounces;
  const glance = sweep(scene, 3, bounces);
  if (!glance.some(isWanted) || glance.some(isShortCut)) return undefined;
  const opening = sweep(scene, 0.5, bounces).find(isWanted);
  if (!opening || opening.width < 2.5) return undefined;
  scene.reach = reachFor(fly(scene, opening.middle).length);
  return sweep(scene, 0.5, bounces).some(isShortCut) ? undefined : { room, opening, luck: luckOf(scene) };
}

function isAlike(room: Draft, earlier: readonly Board[]): boolean {
  const places = ({ shooter, target }: Draft) => `${shooter} ${target}`;
  return earlier.slice(-9).some((other) => places(other) === places(room));
}

/** The room as a level, if the real rules agree with the model. */
function finished(
  room: Draft,
  opening: Opening,
  order: Order,
  idea: string,
): (Board & { solution: Solution }) | undefined {
  const { kind, folder, theme, teaches, word } = order;
  const scene = sceneOf(room, theme, true);
  const { way, length } = fly(scene, opening.middle);
  const aim = aimAt(scene.mouth, opening.middle);
  const reach = Math.hypot(aim[1][0] - scene.mouth[0], aim[1][1] - scene.mouth[1]);
  // The opening must be as wide as a thumb where the thumb can get, and the shot must arrive with some force left.
  if ((reach * opening.width * Math.PI) / 180 < 30 || length > 1720) return undefined;
  const trick = trickMove(room);
  const flies = -Math.log(1 - (length * shot.damping) / shot.speed) / shot.damping;
  const at = Math.round(((gateTimes.widest - flies - 0.5 + gateTimes.round) % gateTimes.round) * 10) / 10;
  const fire = { drag: aim, for: 0.3, ...(room.cover?.how === 'gate' && { at }) };
  const asked = planOf(word).trick ? word : opening.route;
  const board: Board = { theme: order.themeName, idea, way: asked, ...room };
  board.reach = reachFor(length);
  if (teaches) board.guide = trick ? [...trick.drag, ...(trick.times ? trick.drag : [])] : aim;
  if (teaches && !trick) board.hint = way.map(round);
  const solution = trick ? [trick, fire] : [fire];
  const trial = { kind, folder, level: () => oneShotLevel(board, theme), solution, seconds: 7 };
  if (!tryLevel(trial).win || !isSteady(trial)) return undefined;
  const straight: Solution = [{ drag: [aim[0], [room.target[0], room.target[1] + 80]] }];
  const mustFail = planOf(word).bounces > 0;
  if (mustFail && tryLevel({ ...trial, solution: straight }).win) return undefined;
  return { ...board, solution };
}

/** Short boards, lying and upright, all over the room. */
const boards = Array.from({ length: 10 * 14 * 2 }, (_, i): Box => {
  const [x, y] = [50 * (i % 10) - 225, 55 * (Math.floor(i / 10) % 14) - 320];
  return i < 140 ? [x, y, 120, thick] : [x, y, thick, 120];
});

/** With one more board, where it stops most of the shots that win by chance; nothing if there are few. */
function tightened(room: Draft, opening: Opening, { theme }: Order, luck: number): Find | undefined {
  const scene = sceneOf(room, theme, true);
  scene.reach = reachFor(fly(scene, opening.middle).length);
  const [before, at] = [luckOf(scene), room.target[0]];
  if (before <= luck) return undefined;
  const { cover, bomb, portal, movers = [] } = room;
  const taken = [
    ...scene.walls,
    ...scene.wins,
    ...scene.loses,
    ...scene.bumpers.map(discBox),
    scene.shooter,
    ...(cover ? [cover.box] : []),
    // Ropes, fuses and what falls need their way.
    ...movers.map(([x]): Box => [x, 0, 150, 900]),
    ...(bomb || portal ? [[at, room.target[1] + 200, 170, 400] as const] : []),
  ].map(boundsOf);
  const isFree = (box: Box) => Math.abs(box[0] - at) > 110 && taken.every((other) => areApart(box, other, 64));
  let best: Find = { room, opening, luck: 0.8 * before };
  for (const box of boards.filter(isFree)) {
    const walls = [...scene.walls, box];
    const share = luckOf({ ...scene, walls });
    if (share >= best.luck) continue;
    const same = sweep({ ...scene, walls }, 0.5).find(({ route }) => route === opening.route);
    if (same && same.width > 3.4) best = { room: { ...room, walls: [...room.walls, box] }, opening: same, luck: share };
  }
  return best.room === room ? undefined : best;
}

/** The room as a level, tightened if that can still be won. */
function settled(room: Draft, opening: Opening, order: Order, idea: string, luck: number) {
  const narrower = tightened(room, opening, order, luck);
  return (narrower && finished(narrower.room, narrower.opening, order, idea)) ?? finished(room, opening, order, idea);
}

/** The room with its loose walls where the opening is widest and little else wins. */
function furnished({ loose = [], idea, ...room }: Layout, order: Order, dice: Dice): Board & { solution: Solution } {
  const { bounces, route: wanted } = planOf(order.word);
  const found: { room: Draft; opening: Opening; worth: number }[] = [];
  for (let tries = 0; tries < (loose.length ? 150 : 1); tries++) {
    const by = () => (tries ? dice.between(-60, 60, 10) : 0);
    const moved = loose.map(([x, y, ...size]): Box => [x + by(), y + by(), ...size]);
    const tried = { ...room, walls: [...room.walls, ...moved] };
    const openings = sweep(sceneOf(tried, order.theme, true), 0.5);
    const opening = openings.find(({ route }) =>
      wanted ? route === wanted : route.length === bounces && !/x/.test(route),
    );
    if (!opening) continue;
    const shortCut = openings.find(({ route }) => route.length < bounces)?.width ?? 0;
    const luck = openings.reduce((sum, { width }) => sum + width, 0) / 360;
    found.push({ room: tried, opening, worth: Math.min(opening.width, 9) - 2 * shortCut - 20 * luck });
  }
  for (const { room: best, opening } of found.sort((a, b) => b.worth - a.worth).slice(0, 8)) {
    const board = settled(best, opening, order, idea, order.luck);
    if (board) return board;
  }
  throw new Error(`${order.number} can't be won as planned: ${JSON.stringify(found[0])}.`);
}

export function makeBoard(order: Order): Board & { solution: Solution } {
  const { number, word, theme, room: wanted, luck: share, earlier } = order;
  const plan = planOf(word);
  const dice = new Dice(seeded(number));
  if (typeof wanted === 'object') return furnished(wanted, order, dice);
  const idea = plan.trick ? `${wanted}, ${plan.trick}` : wanted;
  for (let round = 0; round < 30; round++) {
    const found: Find[] = [];
    for (let tries = 0; tries < 8000 && found.length < 40; tries++) {
      const room = draft(dice, plan, theme, wanted);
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
    for (const { room, opening } of found.sort((a, b) => Math.abs(a.luck - share) - Math.abs(b.luck - share))) {
      const board = settled(room, opening, order, idea, Math.max(share, 0.06));
      if (board) return board;
    }
  }
  throw new Error(`No room for ${number}, ${wanted} ${word}.`);
}
