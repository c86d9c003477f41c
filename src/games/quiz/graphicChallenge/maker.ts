/*
 * Makes the boards of 55 levels together with a solution for each. From a plan of letters, draft
 * cuts a pen outline into parts, scatters the movable ones and records the moves that bring them
 * home. boardOf plays that solution on the real level and goes through seeds until it wins, no
 * move can be spared and the result is steady. make hands out the plans in order and gives
 * keepOrMake a check for the board as well as the means to make a new one.
 */
import type { Ground } from '../../../art/scenery/seasons';
import { type OutlineName, outlines } from '../../../art/things/outlines';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Point, seeded, seedOf } from '../../../engine';
import { distanceToLine, pointInPolygon, thinned } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution } from '../../../kits/replay/solution';
import { type Board, cageLevel, helperLevels, type Piece, pointsOf, startKey } from './board';
import { apart, dotted, gripOf, posed, spotOf } from './cuts';
import type { Line } from './enclosure';
import { graphicChallengeLevel } from './level';
import levels from './levels.json';

/**
 * A plan names the pieces round the pen: F fixed, L loose, G gate, P pole, and _ one that is missing. After the colon:
 * t the pen is traced, n no chaser, i the chaser is inside, d a piece too many. T is a gap with a pit in it; h hides a
 * loose piece under a heap, and s disguises the chaser as one of its prey.
 */
const ideas: [idea: string, plans: string][] = [
  ['carry a piece', 'FFFL:t FFLFL:t'],
  ['which goes where', 'FLFLFL:t'],
  ['a pit fills the gap', 'FTFLFL:t'],
  ['gates', 'FFFG:t'],
  ['one of them is no lamb', 'FFLFL:ts'],
  ['dig out a piece', 'FFLFL:th'],
  ['poles', 'FFFP:t'],
  ['no trace', 'FLFLFL:'],
  ['shut the chaser in', 'FLFLFG:i'],
  ['a piece too many', 'FFLFFL:d'],
  ['gates and pieces', 'FGFLFL:t FGFGL:n'],
  ['dig beside a pit', 'FTFLGL:h'],
  ['shut the chaser in', 'FLLFLG:i'],
  ['poles and pieces', 'FPFLFL: FPFGL:n'],
  ['a piece too many', 'FLLFLG:d FLFLFL:s FPFLFG:di'],
  ['pieces that meet each other', 'FFLLL:n FTFLFG: FLLGFP:i FLLLFL:d FGLPFL:h FFLLLL:s'],
  ['gates all round', 'GGGGG:n FTFGLL:h GPGLG:i GLGPFL:d'],
  ['little to go by', 'FLLLLG:h FLLLLL: FLLPLG:i FLLLLG:d GLLLFL:s FLLLLLG:i'],
  ['everything at once', 'FLPLGL:d FTFPLGL: FLLGLLP:n PLLGLL:s FLPLGLL:hd GLPLLGL:n FLLPLLG:i PLGLPLL: FTFGLPLL:h'],
];
const novelties = { T: 'a pit fills the gap', h: 'dig out a piece', s: 'one of them is no lamb' };
const shapes: OutlineName[] = [
  'square',
  'heart',
  'house',
  'round',
  'hexagon',
  'diamond',
  'drop',
  'cross',
  'pentagon',
  'cloud',
  'crown',
  'flower',
  'trapeze',
  'star',
  'octagon',
  'arrow',
];
const grounds: Ground[] = ['meadow', 'beach', 'snow', 'autumn', 'dusk'];
const origin = { x: 0, y: 0 };
const isOnBoard = ({ x, y }: Point) => Math.abs(x) < 330 && y > -475 && y < 465;
/**
 * Repeats the last point, so the drag ends with a leg at rest on its target. The time counts the
 * given points alone: two of them take 0.5.
 */
const stroke = (...way: Point[]): Move => ({ drag: [...way, way.at(-1)!].map(spotOf), for: 0.25 * way.length });

/** The shape as large as the board allows. */
function penOf(name: OutlineName, needsRoom: boolean, dice: Dice): Point[] {
  const points = pointsOf(outlines[name].map(([x, y]) => [x, -y]));
  // Scales the farthest coordinate to between 250 and 285. With the largest upward shift the top
  // lies at 285 + 170 = 455, still under the 465 of isOnBoard.
  const scale = dice.between(250, 285, 5) / Math.max(...points.flatMap(({ x, y }) => [Math.abs(x), Math.abs(y)]));
  const y = needsRoom ? dice.pick([130, 150, 170]) : 30;
  return points.map((point) => ({ x: point.x * scale, y: y + point.y * scale }));
}

/**
 * Returns undefined when something needed finds no place, and the caller goes on with the next
 * seed. An added or moved draw from the dice changes what a seed yields.
 */
function draft(
  plan: string,
  level: number,
  shape: OutlineName,
  dice: Dice,
): (Board & { solution: Solution }) | undefined {
  const [kinds, marks] = plan.split(':');
  const pen = penOf(shape, kinds.includes('L'), dice);
  const ring = dotted(pen, 14);
  const first = dice.between(0, ring.length - 1, 1);
  // Even cuts, shifted by up to 0.15 of a part. With 120 ring points, first 0 and 4 kinds they lie
  // within 4 points of 120, 150, 180 and 210. Adding the ring length keeps the index positive, as
  // the first cut may fall before the start of the ring.
  const cuts = [...kinds].map(
    (_, i) => first + Math.round(((i + 0.3 * (dice.random() - 0.5)) * ring.length) / kinds.length) + ring.length,
  );
  // A pit fills a narrow gap.
  const gap = kinds.indexOf('T');
  // The T needs a letter on both sides, because the next cut must exist. A middle of 150 gives
  // cuts at 144 and 156.
  if (gap > 0) {
    const middle = Math.round((cuts[gap] + cuts[gap + 1]) / 2);
    [cuts[gap], cuts[gap + 1]] = [middle - 6, middle + 6];
  }
  // Neighbouring parts share the point where they meet: on a ring of 120, cuts at 120 and 150 give
  // the 31 points 0 to 30. The last part runs on to the first cut, one round later.
  const parts = cuts.map((from, i) =>
    Array.from({ length: (cuts[i + 1] ?? cuts[0] + ring.length) - from + 1 }, (_, n) => ring[(from + n) % ring.length]),
  );

  // What stands on the board keeps others at a distance.
  const taken: [Line, number][] = [];
  const isFree = (line: Line, room = 0) =>
    line.every((point) => isOnBoard(point) && taken.every(([other, far]) => distanceToLine(point, other) > far + room));
  const find = <T>(guess: () => T, isGood: (one: T) => boolean) => {
    for (let tries = 0; tries < 400; tries++) {
      const one = guess();
      if (isGood(one)) return one;
    }
  };
  const anywhere = () => ({ x: dice.between(-290, 290), y: dice.between(-430, 420) });
  // Finds a place for a figure away from the pen's line and reserves it. A figure keeps 92 free
  // and the next one asks for 50 more, so two stand over 142 apart. The line of one unit is there
  // because taken holds lines, not points.
  const stand = (isInside: boolean, room = 82) => {
    const spot = find(
      anywhere,
      (p) => pointInPolygon(p, pen) === isInside && distanceToLine(p, [...pen, pen[0]]) > room && isFree([p], 50),
    );
    if (spot) taken.push([[spot, { x: spot.x, y: spot.y + 1 }], 92]);
    return spot && spotOf(spot);
  };
  const [from, to] = [parts[gap]?.[0], parts[gap]?.at(-1)];
  const trap = from && to && { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 };
  if (trap) taken.push([[trap, { x: trap.x, y: trap.y + 1 }], 100]);
  const isDisguised = marks.includes('s');
  const holdsChaser = marks.includes('i');
  const isTrick = kinds.includes('_');
  const chaser = marks.includes('n') ? undefined : stand(holdsChaser || isDisguised, isDisguised ? 82 : 110);
  // The first prey stands across the pen's line from the chaser, unless that is disguised and
  // inside as well. The second, from level 4 on, is simply dropped if it finds no place.
  const prey = [stand(!holdsChaser), level > 3 && !isTrick && !holdsChaser && stand(true)].filter((one) => !!one);
  if (!prey.length || (!chaser && !marks.includes('n'))) return;

  const pieces: Piece[] = [];
  const moves: Move[] = [];
  // Takes the line relative to its place, but reserves it as it lies after turning, with 58 free
  // around it.
  const put = (kind: Piece['kind'], line: Line, at: Point, angle = 0) => {
    const thin = thinned(line, 1);
    const grip = kind === 'fixed' ? undefined : gripOf(thin).map(spotOf);
    pieces.push({ kind, at: spotOf(at), angle: angle || undefined, line: thin.map(spotOf), grip });
    taken.push([thin.map((point) => posed(point, at, angle)), 58]);
  };
  const about = (line: Line, { x, y }: Point) => line.map((point) => ({ x: point.x - x, y: point.y - y }));
  const scatter = (line: Line, home?: Point) => {
    const at = find(anywhere, (p) => (!home || apart(p, home) > 170) && isFree(line.map((point) => posed(point, p))));
    if (at) put('loose', line, at);
    return at;
  };
  const ofKind = (wanted: string) =>
    parts.flatMap((part, i) => (wanted.includes(kinds[i]) ? [[part, kinds[i]] as const] : []));

  // A run of F becomes one piece, so FFFL has a single fixed one. Its line stays in board
  // coordinates, hence the origin. Parts marked _ or T are not put anywhere and stay open.
  for (const { 0: run, index } of kinds.matchAll(/F+/g))
    put('fixed', parts.slice(index, index + run.length).flat(), origin);
  for (const [part, kind] of ofKind('GP')) {
    const hinged = dice.chance(0.5) ? part : [...part].reverse();
    const [home, line] = [hinged[0], about(hinged, hinged[0])];
    // A gate hangs at its true end, while a pole starts 110 to 260 to the left or right of it. The
    // gate's first 7 points are not tested, since beside the hinge they are bound to be near the
    // neighbour.
    const pose = find(
      () => ({
        at: kind === 'G' ? home : { x: home.x + dice.pick([-1, 1]) * dice.between(110, 260), y: home.y },
        angle: dice.pick([-1, 1]) * dice.between(45, 130, 5),
      }),
      ({ at, angle }) => isFree(line.slice(kind === 'G' ? 7 : 0).map((point) => posed(point, at, angle))),
    );
    if (!pose) return;
    put(kind === 'G' ? 'gate' : 'pole', line, pose.at, pose.angle);
    // The pole is slid home before it is turned, because the turn goes round home.
    if (kind === 'P') moves.push(stroke(pose.at, home));
    const handle = line.at(-3)!;
    // Leads the handle along the arc instead of straight across: from 90 degrees by way of 59.4
    // and 29.7 to 0.
    moves.push(stroke(...[1, 0.66, 0.33, 0].map((share) => posed(handle, home, share * pose.angle))));
  }
  // Home is the middle point of the part, and the line is taken relative to it, so one drag from
  // where it lies to home puts the piece in place.
  const loose = ofKind('L').map(([part]) => [part, part[part.length >> 1]] as const);
  for (const [part, home] of loose) {
    const at = scatter(about(part, home), home);
    if (!at) return;
    moves.push(stroke(at, home));
  }
  if (marks.includes('d')) {
    const [part, middle] = dice.pick(loose);
    // The spare is a copy of a needed piece, turned by 90 degrees, and no move is recorded for it.
    if (!scatter(about(part, middle).map((point) => posed(point, origin, 90)))) return;
  }

  // Finds a needed piece, since the spare one was put last.
  const hidden = marks.includes('h') ? pieces.findIndex(({ kind }) => kind === 'loose') : undefined;
  if (hidden !== undefined) {
    // To and fro along the piece, before it is carried.
    const { at, line } = pieces[hidden];
    const [a, b] = [pointsOf([line[0]])[0], pointsOf([line.at(-1)!])[0]];
    const [middle] = pointsOf([at]);
    const rub = [0, 0.12, -0.12, 0.12, -0.12, 0].map((share) =>
      posed({ x: share * (b.x - a.x), y: share * (b.y - a.y) }, middle),
    );
    moves.unshift({ drag: rub.map(spotOf), for: 1.2 });
  }
  if (isDisguised) {
    // Nobody stands behind what the first one says.
    const [[x, y], ...others] = [...prey, chaser!];
    if (others.some((other) => Math.abs(other[0] - x) < 190 && other[1] > y && other[1] < y + 210)) return;
    const [spy] = pointsOf([chaser!]);
    const away = find(
      anywhere,
      (p) => !pointInPolygon(p, pen) && distanceToLine(p, [...pen, pen[0]]) > 100 && isFree([p], 40),
    );
    if (!away) return;
    // Goes in front of the fence moves, so that the chaser is out before the pen closes.
    moves.unshift(stroke(spy, away));
  }

  const turn = helperLevels.indexOf(level);
  // Helper levels take their cast by turn and the cage level takes cast 0, because the tips name
  // helper and chaser by the same count.
  const board: Board = {
    ground: grounds[Math.floor((level - 1) / 3) % grounds.length],
    pen: pen.map(spotOf),
    isTraced: marks.includes('t') || undefined,
    pieces,
    cast: turn >= 0 ? turn % 6 : level === cageLevel ? 0 : (level - 1) % 6,
    prey,
    chaser,
    trap: trap && spotOf(trap),
    hidden,
    isDisguised: isDisguised || undefined,
  };
  if (!isTrick) {
    const shown = level === 1 || plan === 'FFFG:t' || plan === 'FFFP:t' || plan === 'FFLFL:th' ? moves[0] : undefined;
    const guide = typeof shown === 'object' && 'drag' in shown ? shown.drag.slice(0, -1) : undefined;
    return { ...board, guide, solution: [...moves, { tap: startKey }] };
  }
  const [target] = pointsOf([chaser!]);
  // The cage wins without the start key, so its solution is a single stroke.
  if (level === cageLevel) {
    const cage = stand(false, 130);
    return cage && { ...board, cage, solution: [stroke(...pointsOf([cage]), target)] };
  }
  // Later helpers show less of themselves.
  const side = target.x > 0 ? -1 : 1;
  // On the side away from the chaser; 325 is just inside the 330 of isOnBoard.
  const edge = find(
    () => ({ x: side * 325, y: dice.between(-400, 380) }),
    (p) => isFree([p], 60),
  );
  if (!edge) return;
  const grabbed = { x: side * 315, y: edge.y };
  return { ...board, helper: [side * (372 + 3 * turn), edge.y], solution: [stroke(grabbed, target)] };
}

interface Made extends Board {
  idea: string;
  solution: Solution;
}

const trialOf = (made: Board, level: number) => ({
  kind: GameTypeDef.GraphicChallenge,
  folder: 'graphicChallenge',
  level: () => graphicChallengeLevel(made, level),
  seconds: 15,
});

/** Whether the board is lost as soon as one move is left out; where a helper wins, after the start alone. */
function needsEveryMove(trial: ReturnType<typeof trialOf> & { solution: Solution }): boolean {
  const { solution } = trial;
  // For the moves A, B and the start tap this gives B with the tap and A with the tap. The tap
  // stays in, as it is what puts the fences to the test.
  const shortened =
    solution.length > 1
      ? solution.slice(0, -1).map((move) => solution.filter((other) => other !== move))
      : [[{ tap: startKey }]];
  // Compared with false, so a trial without a result does not count as lost.
  return shortened.every((less) => tryLevel({ ...trial, solution: less }).win === false);
}

function boardOf(level: number, idea: string, plan: string): Made {
  for (let tries = 0; tries < 3000; tries++) {
    // Shapes go by level and move on by 5 after 250 failed tries: level 1 starts with the square
    // and goes on to the diamond. As 5 and 16 share no factor, 3000 tries reach 12 different
    // shapes.
    const shape = shapes[(level - 1 + 5 * Math.floor(tries / 250)) % shapes.length];
    const made = draft(plan, level, shape, new Dice(seeded(seedOf(`graphicChallenge ${level} ${tries}`))));
    if (!made) continue;
    const trial = { ...trialOf(made, level), solution: made.solution };
    if (tryLevel(trial).win && needsEveryMove(trial) && isSteady(trial, 10, 6)) return { idea, ...made };
  }
  throw new Error(`No board for level ${level}, "${plan}".`);
}

export function make() {
  const plans = ideas.flatMap(([idea, list]) => list.split(' ').map((plan) => [idea, plan] as const));
  const boards = Array.from({ length: 55 }, (_, i) => {
    const level = i + 1;
    const trick = level === cageLevel ? 'the cage' : helperLevels.includes(level) && 'fetch a helper';
    // Trick levels take no plan from the list. It must hold one for each other level, or shift
    // gives undefined and this line throws.
    const [idea, plan] = trick ? [trick, level < 20 ? 'F__FL:t' : 'FG__FL:t'] : plans.shift()!;
    // A novelty replaces the idea as the board's name: FTFGLL:h is called "a pit fills the gap,
    // dig out a piece".
    const novelty = Object.entries(novelties).flatMap(([mark, words]) => (plan.includes(mark) ? [words] : []));
    const name = novelty.join(', ') || idea;
    const isGood = (made: Made) => {
      const trial = { ...trialOf(made, level), solution: made.solution };
      // Renaming an idea makes the stored name differ, so such a board fails the check.
      return made.idea === name && needsEveryMove(trial) && isSteady(trial, 10, 6);
    };
    return [29000 + level, keepOrMake(levels, 29000 + level, isGood, () => boardOf(level, name, plan))];
  });
  return Object.fromEntries(boards);
}
