/*
 * Searches by chance for boards and accepts a new one only after replays have shown that it can be
 * won and isn't too easy. `make` walks through the plans in order and offers the stored board
 * first; otherwise `makeLevel` tries draft after draft. In a draft, `dig` makes the ground and its
 * cells, the cells are joined into blocks, `layOut` spreads these in the tray, and the solving
 * moves are worked out. The dice are seeded from the place, so adding, dropping or reordering a
 * draw changes all that follows for that level.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Point, seeded, seedOf } from '../../../engine';
import { area, polygonsMeet, rectCorners, type Spot } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { isSteady, type Trial, tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { worldPolygon } from '../../../kits/shapes/outline';
import { shapeKey } from '../common/makers/regions';
import { boundsOf, flatOf, plus, pointsOf, type Size, seenFrom } from '../common/table/layout';
import { BuildBlockPaveGameLogic } from './BuildBlockPaveGameLogic';
import { BuildBlockPaveLevelConfigJson } from './BuildBlockPaveLevelConfig.json';
import { type Atom, cutUp, outlineOf } from './cutting';
import { buildBlockPaveLevel, startWord } from './level';
import levels from './levels.json';
import { type Plan, plans } from './plans';
import { bankX, columns, columnX, type PaveLevel, pitch, roadY, shrunk, titleY, trayY, turned } from './things';

const deepest = roadY - 3 * pitch;
const spot = ({ x, y }: Point): Spot => [Math.round(x), Math.round(y)];
const middle = (atom: Atom): Point =>
  atom.reduce((sum, { x, y }) => plus(sum, { x: x / atom.length, y: y / atom.length }), { x: 0, y: 0 });

/** Whether a block looks the same upside down: then each corner lies across from the one half a round further. */
const isSameUpsideDown = (outline: readonly Point[]): boolean =>
  outline.every(({ x, y }, i) => {
    // An odd number of corners gives a half index, which finds nothing, so the answer is false. In
    // a box 144 by 72, corner (-72, -36) meets (72, 36) two places further: true.
    const across = outline[(i + outline.length / 2) % outline.length];
    return across?.x === -x && across.y === -y;
  });

/** The ground with its gaps, and the cells that fill them. */
function dig(dice: Dice, plan: Plan) {
  const gaps = [...dice.pick(plan.gaps)];
  // Beside a bridge there have to be ledges.
  const depth = gaps.includes('b') ? 2 : plan.depth;
  // Plans give heights in half cells: 2 becomes 312, and -1 becomes 204.
  const drawn = dice.pick(plan.roads).map((half) => roadY + (half * pitch) / 2);
  const road = plan.pieces > 2 && dice.chance(0.4) ? drawn.reverse() : drawn;
  const edge: Point[] = [-620, columnX(0)].map((x) => ({ x, y: road[0] }));
  // `tops` holds the cells whose upper side is the road, and `lower` the square ones below them.
  // They stay apart because blocks that hang in the air may be built only around the former.
  const [tops, lower]: Atom[][] = [[], []];
  const pools: [number, number, number][] = [];
  gaps.forEach((kind, i) => {
    const [left, right, a, b] = [columnX(i), columnX(i + 1), road[i], road[i + 1]];
    const atom = (y: number, leftTop: number, rightTop: number) => [
      { x: left, y },
      { x: right, y },
      { x: right, y: rightTop },
      { x: left, y: leftTop },
    ];
    if (kind === '#') {
      edge.push({ x: left, y: a }, { x: right, y: b });
      return;
    }
    // The highest row line at least half a cell under the lower side of the road. With both
    // borders at 240 it is 168, a full cell; with the lower one at 204 it is 168 too, which leaves
    // 36. Thus no cell of the road gets thinner than half a cell.
    const base = roadY + pitch * Math.floor((Math.min(a, b) - pitch / 2 - roadY) / pitch);
    const floor = kind === 'p' ? Math.max(deepest, base - pitch * dice.between(0, depth - 1, 1)) : deepest;
    edge.push({ x: left, y: floor }, { x: right, y: floor });
    if (kind !== 'o') tops.push(atom(base, a, b));
    // Only pits are filled from the floor up. A bridged column has just its top cell with nothing
    // below, and an "o" column has no cells whatever.
    for (let y = floor; kind === 'p' && y < base; y += pitch) lower.push(atom(y, y + pitch, y + pitch));
    const [surface, pool] = [Math.min(a, b) - 26, pools.at(-1)];
    // A gap next to the last one widens that pool instead of starting another, and the lower
    // surface wins so that water stays under the road everywhere. "ppp#ppp" on a flat road gives
    // two pools, -252 to -36 and 36 to 252, both at 214.
    if (pool?.[1] === left) pool.splice(1, 2, right, Math.min(pool[2], surface));
    else pools.push([left, right, surface]);
  });
  edge.push({ x: columnX(7), y: road[7] }, { x: 620, y: road[7] });
  // First repeated points go, then those in the middle of a level run. The order counts, for a
  // repeated point would look like a level neighbour.
  const corners = edge
    .filter((point, i) => !i || point.x !== edge[i - 1].x || point.y !== edge[i - 1].y)
    .filter(({ y }, i, all) => y !== all[i - 1]?.y || y !== all[i + 1]?.y);
  const slanted = dice.mix(lower).slice(0, plan.slants ?? 0);
  // A cell is cut along one of its diagonals: from corner 0 the halves are corners 0, 1, 2 and 2,
  // 3, 0. The two lie side by side in the list, so `i ^ 1` finds the partner later.
  const halves = slanted.flatMap((cell) => {
    const from = dice.pick([0, 1]);
    return [0, 2].map((half) => [0, 1, 2].map((n) => cell[(from + half + n) % 4]));
  });
  const atoms = [...tops, ...lower.filter((cell) => !slanted.includes(cell)), ...halves];
  return { gaps, road, corners, pools, tops, atoms, halves };
}

/** Places in the tray for boxes of these sizes, well spread. */
function layOut(dice: Dice, sizes: Size[]): Point[] | undefined {
  const [width, height] = [656, 428];
  for (let attempt = 0; attempt < 40; attempt++) {
    const stacks: number[][] = [];
    const across = attempt < 20 ? 3 : 2;
    const high = (stack: number[]) => stack.reduce((sum, i) => sum + sizes[i].height + 4, -4);
    const wide = (stack: number[]) => Math.max(...stack.map((i) => sizes[i].width));
    for (const i of dice.mix([...sizes.keys()])) {
      // Until there are enough stacks each box opens a new one; then it goes onto a random stack
      // with room, or opens one more if none has any. The second twenty attempts begin with two
      // stacks, which suits wide boxes.
      const stack = stacks.length >= across && dice.mix(stacks).find((one) => high([...one, i]) <= height);
      if (stack) stack.push(i);
      else stacks.push([i]);
    }
    // Width left over for each stack. It is negative when the stacks are too wide together, and
    // then another mix is tried.
    const air = (width - stacks.reduce((sum, stack) => sum + wide(stack), 0)) / stacks.length;
    if (air < 4) continue;
    const places: Point[] = [];
    let left = -width / 2;
    for (const stack of stacks) {
      let top = trayY + height / 2;
      for (const i of stack) {
        // The spare height is shared out so that the rooms fill the tray exactly. Boxes of 72 and
        // 144 make a stack of 220; each gets 102 more, and the rooms of 178 and 250 add up to 428.
        const room = sizes[i].height + 4 + (height - 4 - high(stack)) / stack.length;
        places[i] = { x: Math.round(left + (wide(stack) + air) / 2), y: Math.round(top - room / 2) };
        top -= room;
      }
      left += wide(stack) + air;
    }
    return places;
  }
  return undefined;
}

/**
 * Gives undefined as soon as a draw turns out unusable. The dice have moved on by then, so the
 * next call tries something else.
 */
function draft(dice: Dice, plan: Plan, place: number) {
  const { gaps, road, corners, pools, tops, atoms, halves } = dig(dice, plan);
  const { trick, falls } = plan;
  // Blocks that stay in the air need no base, so each of them has to carry a part of the road.
  const cut = cutUp(dice, atoms, falls || trick ? atoms : tops, plan.pieces);
  if (!cut?.every(outlineOf)) return undefined;
  const isJoined = (i: number) => cut.some((piece) => piece.includes(halves[i]) && piece.includes(halves[i ^ 1]));
  // Too few lower cells for the slants asked for, or both halves of a cell in one block, where the
  // cut would not show. The test compares the cell objects themselves, so they must not be copied
  // on the way.
  if (halves.length < 2 * (plan.slants ?? 0) || halves.some((_, i) => isJoined(i))) return undefined;
  const needed = cut.map((piece) => {
    const whole = outlineOf(piece)!;
    const home = boundsOf(whole);
    // Largest cell first, since the first stud is where the finger takes hold.
    const studs = [...piece].sort((a, b) => area(b) - area(a)).map(middle);
    return { home, outline: seenFrom(home, whole), studs: seenFrom(home, studs) };
  });
  const mirrored = (points: Point[]) => points.map(({ x, y }) => ({ x: -x, y }));
  // A spare is a needed block mirrored. Mirroring turns the direction of the outline round, so it
  // is reversed again; studs are single points and need no such care.
  const spare = dice
    .mix(needed)
    .slice(0, plan.spare ?? 0)
    .map((twin) => ({ ...twin, outline: mirrored(twin.outline).reverse(), studs: mirrored(twin.studs) }));
  const pieces = [...needed, ...spare].map((piece, i) => {
    const turns = i < (plan.turns ?? 0) || (i >= needed.length && !!plan.turns) ? dice.pick([1, 1, 2, 3]) : 0;
    // Lying turned by the rest of a full round, a block comes upright after `turns` quarters: with
    // 1 it lies at three quarters, and one more makes four.
    const inTray = (points: Point[]) => turned(points, (4 - turns) % 4);
    return { ...piece, turns, lying: inTray(piece.outline), grips: inTray(piece.studs) };
  });
  const key = (points: readonly Point[]) => shapeKey(points, pitch);
  const isDull = new Set(pieces.map(({ outline }) => key(outline))).size < pieces.length;
  // Two blocks of the same shape are refused, and so is a turned block that looks right already,
  // as it would need no turning.
  if (isDull || pieces.some(({ turns, lying, outline }) => turns && key(lying) === key(outline))) return undefined;
  if (place < 4 && pieces.some(({ outline }) => outline.length < 6) && plan.pieces < 3) return undefined;
  const places = layOut(
    dice,
    pieces.map(({ home: { width, height }, turns }) =>
      turns ? { width: Math.max(width, height), height: Math.max(width, height) } : { width, height },
    ),
  );
  if (!places) return undefined;

  // Each block is pressed onto what lies there already, for only then does it snap.
  const placed: Point[][] = [[...corners, { x: 620, y: -30 }, { x: -620, y: -30 }]];
  const left = [...needed.keys()];
  const moves: Move[] = [];
  const pressed = (i: number) => plus(pieces[i].home, { x: 0, y: -14 });
  // Blocks shrink by 3 on each side so that mere neighbours don't count as touching. Pressed 14
  // down, a block still overlaps the ground by 11 and a block below by 8, while those beside it
  // stay apart.
  const lyingAt = (i: number, where: Point) => shrunk(pieces[i].outline, 3).map((point) => plus(point, where));
  while (left.length) {
    const next = left.findIndex((i) => placed.some((other) => polygonsMeet(other, lyingAt(i, pressed(i)))));
    // Nothing left finds a hold, so no order of laying exists for this cut.
    if (next < 0) return undefined;
    const [i] = left.splice(next, 1);
    const { turns, outline, grips, studs, home } = pieces[i];
    // For a shape that is the same upside down, one quarter looks like three, so a single double
    // tap is enough.
    const taps = turns === 3 && isSameUpsideDown(outline) ? 1 : turns;
    for (let n = 0; n < taps; n++) moves.push({ tap: spot(plus(places[i], turned(grips, n)[0])), times: 2 });
    moves.push({ drag: [spot(plus(places[i], studs[0])), spot(plus(pressed(i), studs[0]))], for: 0.3 });
    placed.push(lyingAt(i, home));
  }

  const from: Spot = plan.start ? [columnX(plan.start + 0.5), roadY] : [-bankX, road[0]];
  const to: Spot = [bankX, road[7]];
  // Two columns into the deep part is the middle of its four: "oooo#pp" gives `columnX(2)`, and
  // "pp#oooo" gives `columnX(5)`.
  const gap: Spot | undefined = trick === 'title' ? [columnX(gaps.indexOf('o') + 2), roadY - pitch / 2] : undefined;
  const hold: Spot = [from[0], from[1] + 70];
  const swipe: Move = { drag: [hold, [hold[0] - 50, hold[1]]] };
  // Carrying needs neither blocks nor the start button. For a turn the blocks are laid only if the
  // walker starts in the middle of the road.
  const solutions: Record<string, Move[]> = {
    carry: [{ drag: [hold, [to[0], hold[1]]] }],
    turn: [...(plan.start ? moves : []), swipe, 'start'],
    title: [...moves, { drag: [[0, titleY], gap!] }, 'start'],
  };
  const [first] = moves as { tap?: Spot; drag?: Spot[] }[];
  const level: PaveLevel = {
    place,
    land: flatOf(corners),
    road,
    pools,
    blocks: pieces.map(({ lying, grips, turns }, i) => ({
      outline: flatOf(lying),
      studs: flatOf(grips),
      at: spot(places[i]),
      turns: turns > 0 || undefined,
    })),
    from,
    to,
    falls,
    nest: plan.nest ? [0, road[3] + 156] : undefined,
    trick,
    gap,
    wolf: plan.wolf || undefined,
    guide: (plan.pieces === 1 && !trick) || plan.isGuided ? (first.drag ?? [first.tap!, first.tap!]) : undefined,
  };
  return { ...level, solution: trick ? solutions[trick] : [...moves, 'start'] };
}

/** The solution without one block, once for each. */
function withoutOne(solution: readonly Move[]): Move[][] {
  const lays = solution.flatMap((move, i) => (typeof move === 'object' && 'drag' in move ? i : []));
  // Drops a drag together with the taps since the drag before it, as these only turned the same
  // block. From tap, drag A, drag B, start come "drag B, start" and "tap, drag A, start".
  return lays.map((at, n) => solution.filter((_, i) => i > at || i <= (lays[n - 1] ?? -1)));
}

const lookOf = ({ land, trick }: PaveLevel) => `${land} ${trick}`;
const trialOf = (board: PaveLevel, solution: readonly Move[]): Trial => ({
  kind: GameTypeDef.BuildBlockPave,
  folder: 'buildBlockPave',
  level: () => buildBlockPaveLevel(board),
  words: startWord,
  solution,
});

type Made = NonNullable<ReturnType<typeof draft>> & { idea: string };

/** Whether these moves win, and which columns of the road are filled then. */
function lay(board: Made, solution: readonly Move[]) {
  // The root is kept in hand because the columns are looked at after the trial, in the state in
  // which it left the blocks.
  const root = buildBlockPaveLevel(board);
  const { win } = tryLevel({ ...trialOf(board, solution), level: () => root });
  const isFilled = (column: number) => {
    const top = (board.road[column] + board.road[column + 1]) / 2;
    // A small square 20 to 24 under the middle of the road in this column: deep enough to miss
    // small gaps at the surface, yet inside the top cell.
    const core = rectCorners({ x: columnX(column + 0.5) - 2, y: top - pitch / 3, width: 4, height: 4 });
    return root.get(BuildBlockPaveGameLogic)!.isInTheWay(root, worldPolygon(root, core));
  };
  return { win, filled: [...Array(columns).keys()].filter(isFilled) };
}

/** Whether it is won without one of its blocks, over a hole in the road. One that only lies hidden below may be missing. */
function isWonOverHole(board: Made): boolean {
  const whole = lay(board, board.solution).filled;
  return withoutOne(board.solution).some((solution) => {
    const { win, filled } = lay(board, solution);
    return win && whole.some((column) => !filled.includes(column));
  });
}

/** Whether most corners of one ground are corners of the other, too. */
function isLike(one: PaveLevel, other: PaveLevel): boolean {
  // The two outer points are left out, being at the screen's edges on every board.
  const [a, b] = [one, other].map(({ land }) =>
    pointsOf(land)
      .slice(1, -1)
      .map(({ x, y }) => `${x} ${y}`),
  );
  return a.filter((corner) => b.includes(corner)).length > 0.6 * Math.min(a.length, b.length);
}

function makeLevel(plan: Plan, place: number, seen: Set<string>, neighbours: readonly Made[]): Made {
  const dice = new Dice(seeded(seedOf('buildBlockPave', place - 1)));
  for (let attempt = 0; attempt < 20000; attempt++) {
    const drafted = draft(dice, plan, place);
    // These comparisons are cheap and spare the replays below for boards that would be refused
    // anyway.
    if (!drafted || seen.has(lookOf(drafted)) || neighbours.some((one) => isLike(drafted, one))) continue;
    const made = { idea: plan.idea, ...drafted };
    const wins = (solution: readonly Move[]) => tryLevel(trialOf(made, solution)).win;
    if (!wins(made.solution) || !isSteady(trialOf(made, made.solution), 10, 2)) continue;
    // Pressing start alone has to end in a clear loss; a trial without a result is refused as
    // well.
    if (wins(['start']) !== false) continue;
    // With `needsAll`, a win without any one block spoils the board. Otherwise it is spoilt only
    // if that win leaves open a column which the full solution fills.
    if (plan.needsAll ? withoutOne(made.solution).some(wins) : isWonOverHole(made)) continue;
    seen.add(lookOf(made));
    return made;
  }
  throw new Error(`No board for level ${place}: ${plan.idea}.`);
}

export function make() {
  const present = levels as unknown as Record<string, Made | undefined>;
  // Stored boards count as seen even if they are replaced, so a new board can't repeat the ground
  // and trick of an old one.
  const seen = new Set(Object.values(present).map((board) => lookOf(board!)));
  const numbers = BuildBlockPaveLevelConfigJson.map(({ prefabId }) => prefabId);
  const made: Made[] = [];
  for (const [i, plan] of plans.entries()) {
    // The board before is the one just settled, the one after still the stored one. This is why
    // levels are made in ascending order; at either end the absent neighbour is filtered out.
    const neighbours = [made[i - 1], present[numbers[i + 1]]].filter((one) => one !== undefined);
    const isGood = (board: Made) => board.idea === plan.idea && !isWonOverHole(board);
    made.push(keepOrMake<Made>(levels, numbers[i], isGood, () => makeLevel(plan, i + 1, seen, neighbours)));
  }
  return Object.fromEntries(made.map((board, i) => [numbers[i], board]));
}
